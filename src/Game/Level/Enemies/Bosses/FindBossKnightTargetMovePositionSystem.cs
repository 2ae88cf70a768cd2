/*
 * Turns the knight's path request into a walkable cell at OptimalAttackDistance from the target,
 * the same distance below which CheckBossKnightAttackDistanceSystem begins the duel. Without a
 * grid the earlier position stays.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Chooses where the knight goes: to the edge of the duel.</summary>
internal sealed class FindBossKnightTargetMovePositionSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private readonly Query _knights =
        Query.All<EnemyTag, NeedFindPathToTargetTag, CanMoveTag, KnightBossBehaviorTag, TargetMovementPosition, BossKnightBehaviorParameters, NearestTarget>();

    protected override void Update()
    {
        foreach (var knight in _knights)
            if (grids.TryGetGrid(knight, out var grid))
                knight.Change(new TargetMovementPosition(places.GetNearestWalkableGridPositionByDistance(
                    grid, knight.Read<NearestTarget>().CurrentPosition, knight.Read<BossKnightBehaviorParameters>().OptimalAttackDistance)));
    }
}
