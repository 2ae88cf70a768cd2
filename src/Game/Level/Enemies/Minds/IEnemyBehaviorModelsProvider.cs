using Brevane.Tarnwick.Data.Models.EnemyBehavior;

namespace Brevane.Tarnwick.Enemies.Minds;

internal interface IEnemyBehaviorModelsProvider
{
    /// <summary>Null for an enemy without a mind of its own.</summary>
    IEnemyBehaviorModel? GetByEnemyId(string enemyId);
}
