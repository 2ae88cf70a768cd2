using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Paths;

/// <summary>Asks for the path of an enemy that knows where to stand. It is found in the next frame.</summary>
internal sealed class UnitMoveOrderSystem(ILevelGridsContainer grids) : EntitySystem
{
    private readonly Query _asking =
        Query.All<EnemyTag, NeedFindPathToTargetTag, NearestTarget, TargetMovementPosition, MovementPositionContainer>().None<PathfindingParams>();

    protected override void Update()
    {
        foreach (var enemy in _asking)
        {
            enemy.Remove<NeedFindPathToTargetTag>();
            var end = enemy.Read<TargetMovementPosition>().GridValue;
            if (enemy.Read<NearestTarget>().Value.IsNull || end == default || !grids.TryGetGrid(enemy, out var grid)) continue;
            enemy.Set(new PathfindingParams(enemy.NextCell(grid), end, enemy.Has<ZigzagPursuitStateTag>()));
        }
    }
}
