using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>
/// Lets enemies that keep their distance strike once when they have come into reach of their target, and then go from place to place around it, but
/// never nearer. They strike again after they have been out of reach.
/// </summary>
[SuspendableSystem]
internal sealed class CheckOptimalDistanceOptimalDistanceBehaviorSystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places)
    : StandingPlaceSystem(chance, grids, places)
{
    private readonly Query _enemies =
        Query.All<OptimalDistanceBehaviorTag, EnemyTag, BehaviorParameters, NearestTarget, AttackPositionStatus, PathfinderHelper, Position>()
            .None<StartAttackTag, InActiveTag, MovementBlockTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _enemies)
        {
            if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target) continue;
            var distance = Vector2.Distance(target.CurrentPosition, enemy.WorldPosition());
            var isInReach = distance < enemy.Read<BehaviorParameters>().AttackDistance + Reach;
            if (enemy.Change(new AttackPositionStatus(isInReach)) && !isInReach) enemy.Remove<AttackTag>().Remove<OptimalDistanceSearchingStateTag>();
            if (enemy.Has<WaitEndAttackTag>() && enemy.Has<AttackEndTag>())
                enemy.Remove<WaitEndAttackTag>().Remove<AttackTag>().Add<OptimalDistanceSearchingStateTag>().Add<ResetPathTag>();
            if (enemy.Has<AttackTag>()) continue;
            if (!enemy.Has<OptimalDistanceSearchingStateTag>())
            {
                if (isInReach) enemy.Add<StartAttackTag>().Add<WaitEndAttackTag>().Add<ResetPathTag>();
            }
            else if (enemy.Read<PathfinderHelper>().PathIndex < 0) ChangePlace(enemy, target.CurrentPosition, distance);
        }
    }

    protected override float NewDistance(in BehaviorParameters wish, float distance, int step) =>
        step == 0 ? 0 : MathF.Max(base.NewDistance(wish, distance, step), wish.AttackDistance);
}
