/*
 * Answers a pending path request of a charging enemy by writing a walkable cell, at its attack
 * distance from the target, into TargetMovementPosition. It sees an enemy only while
 * NeedFindPathToTargetTag is on it, so it has to run before that tag is taken away.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Chooses where a charging enemy that walks to its target should stand.</summary>
internal sealed class FindTargetMovePositionSpurtBehaviorSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private readonly Query _asking =
        Query.All<SpurtBehaviorTag, EnemyTag, NeedFindPathToTargetTag, CanMoveTag, TargetMovementPosition, SpurtBehaviorParameters, NearestTarget>()
            .None<SpurtAttackTag, InActiveTag>();

    protected override void Update()
    {
        // Without a target or a grid the earlier position stays.
        foreach (var enemy in _asking)
            if (enemy.Read<NearestTarget>() is { Value.IsNull: false } target && grids.TryGetGrid(enemy, out var grid))
                enemy.Change(new TargetMovementPosition(places.GetNearestWalkableGridPositionByDistance(
                    grid, target.CurrentPosition, enemy.Read<SpurtBehaviorParameters>().AttackDistance)));
    }
}
