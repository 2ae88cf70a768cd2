/*
 * Indexes the level's behaviour models by Id once, at construction, where two models with the same
 * Id throw; GetByEnemyId then reads that index and gives null for an unknown id.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.EnemyBehavior;

namespace Brevane.Tarnwick.Enemies.Minds;

internal sealed class EnemyBehaviorModelsProvider(ILevelGameEntitiesProvider content) : IEnemyBehaviorModelsProvider
{
    private readonly Dictionary<string, IEnemyBehaviorModel> _models =
        content.GetLevelGameEntities().EnemyBehaviorModels.ToDictionary(model => model.Id);

    public IEnemyBehaviorModel? GetByEnemyId(string enemyId) => _models.GetValueOrDefault(enemyId);
}
