using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Enemies;

internal interface IEnemySpawnService
{
    /// <summary>Puts an enemy into a room. Without a row for its level it gets the highest there is.</summary>
    IEnemy SpawnEnemy(string enemyId, int lvl, Vector2 position, int roomInstanceId);
}

internal sealed class EnemySpawnService(
    Scene scene, ICharactersContainer characters, ILevelGameEntitiesProvider content, ISpawnVfxService vfx) : IEnemySpawnService
{
    private const string SpawnVFXPath = "Vfx/Enemies/SkeletonSpawn";

    public IEnemy SpawnEnemy(string enemyId, int lvl, Vector2 position, int roomInstanceId)
    {
        var tables = content.GetLevelGameEntities();
        var look = tables.EnemyVisualModels.First(model => model.Id == enemyId);
        var balance = tables.EnemiesModels.Where(model => model.Id == enemyId).MinBy(model => model.Lvl == lvl ? 0 : 1000 - model.Lvl)!;
        var order = new EnemyOrder(balance, look, tables.EnemyEntities.FirstOrDefault(model => model.Id == enemyId), roomInstanceId);
        var enemy = scene.Root.CreateAt<Enemy>(position, $"Prefabs/Enemies/{look.Prefab}/{look.Prefab}", order);
        enemy.SceneObject.ConvertToEntity();
        characters.RegisterEnemy(enemy, roomInstanceId);
        vfx.ShowBurst(SpawnVFXPath, position);
        return enemy;
    }
}
