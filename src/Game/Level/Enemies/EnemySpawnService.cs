using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Enemies;

internal interface IEnemySpawnService
{
    /// <summary>
    /// Puts an enemy into a room, where it can stand. Without a row for its level it gets the highest there is. Null, and reported, if the kind has
    /// no look, no numbers or no template.
    /// </summary>
    IEnemy? SpawnEnemy(string enemyId, int lvl, Vector2 position, int roomInstanceId);
}

internal sealed class EnemySpawnService(
    ILevelContainer level, ICharactersContainer characters, ILevelGameEntitiesProvider content, ISpawnVfxService vfx, ILevelGridsContainer grids,
    IGridHelperService places, IExceptionHandler faults) : IEnemySpawnService
{
    private const string SpawnVFXPath = "Vfx/Enemies/SkeletonSpawn";

    public IEnemy? SpawnEnemy(string enemyId, int lvl, Vector2 position, int roomInstanceId)
    {
        try
        {
            return Spawn(OrderFor(enemyId, lvl, roomInstanceId), position);
        }
        catch (Exception fault)
        {
            faults.Handle(fault, suppress: true);
            return null;
        }
    }

    private EnemyOrder OrderFor(string enemyId, int lvl, int roomInstanceId)
    {
        var tables = content.GetLevelGameEntities();
        var look = tables.EnemyVisualModels.FirstOrDefault(model => model.Id == enemyId) ?? throw new KeyNotFoundException($"{enemyId} has no look.");
        var balance = tables.EnemiesModels.Where(model => model.Id == enemyId).MinBy(model => model.Lvl == lvl ? 0 : 1000 - model.Lvl)
            ?? throw new KeyNotFoundException($"{enemyId} has no numbers.");
        if (balance.Lvl != lvl) faults.Handle(new KeyNotFoundException($"{enemyId} has no numbers for level {lvl}."), suppress: true);
        return new(balance, look, tables.EnemyEntities.FirstOrDefault(model => model.Id == enemyId), roomInstanceId);
    }

    private Enemy Spawn(EnemyOrder order, Vector2 position)
    {
        var (prefab, roomInstanceId) = (order.Look.Prefab, order.RoomInstanceId);
        if (grids.LevelGrids.TryGetValue(roomInstanceId, out var grid)) position = places.GetStandingPlace(grid, position);
        var enemy = level.CharactersContainer.CreateAt<Enemy>(position, $"Prefabs/Enemies/{prefab}/{prefab}", order);
        enemy.SceneObject.ConvertToEntity();
        characters.RegisterEnemy(enemy, roomInstanceId);
        if (!enemy.IsBoss) vfx.ShowBurst(SpawnVFXPath, position);   // it comes from above
        return enemy;
    }
}
