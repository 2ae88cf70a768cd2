using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Deaths;

/// <summary>Lets others walk where a dead enemy stood or was going.</summary>
internal sealed class EnemyDeathGridUpdateSystem(ILevelGridsContainer grids) : EntitySystem
{
    private readonly Query _dead = Query.All<DeadTag, EnemyTag, MovementPositionContainer, RoomInstanceId>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var enemy in _dead)
        {
            if (!grids.EnemiesGrids.TryGetValue(enemy.Read<RoomInstanceId>(), out var grid)) continue;
            var way = enemy.Read<MovementPositionContainer>();
            Free(grid, way.NextPosGridValue, enemy);
            Free(grid, way.LockedPosition, enemy);
        }
    }

    // Somebody else may hold the cell by now.
    private static void Free(IEnemiesGrid grid, Cell cell, Entity enemy)
    {
        if (!enemy.Has<InstanceId>() || grid.GetValue(cell.X, cell.Y) == enemy.Read<InstanceId>()) grid.SetValue(cell.X, cell.Y);
    }
}
