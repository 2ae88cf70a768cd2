using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;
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
            grid.SetValue(way.NextPosGridValue.X, way.NextPosGridValue.Y);
            grid.SetValue(way.LockedPosition.X, way.LockedPosition.Y);
        }
    }
}
