namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>
/// Lets enemies that keep their distance ask for a path to their target: when it has moved, when they have run out of path and cannot strike, and
/// now and then while it stands still.
/// </summary>
internal sealed class AggressivePathfindingOptimalDistanceBehaviorSystem : EntitySystem
{
    private const float MinPlayerMoveDistance = .25f;

    private readonly Query _chasing =
        Query.All<OptimalDistanceBehaviorTag, AggressiveStateTag, EnemyTag, CanMoveTag, NearestTarget, NeedFindPathCooldown, AttackPositionStatus, PathfinderHelper>()
            .None<MovementBlockTag, OptimalDistanceSearchingStateTag, NeedFindPathToTargetTag, AttackTag, StartAttackTag, InActiveTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _chasing)
        {
            if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target) continue;
            var hasMoved = Vector2.Distance(target.PrevPosition, target.CurrentPosition) >= MinPlayerMoveDistance;
            var isLost = !enemy.Read<AttackPositionStatus>().IsActive && enemy.Read<PathfinderHelper>().PathIndex < 0;
            if (!hasMoved && !isLost)
            {
                if (enemy.Read<NeedFindPathCooldown>().IsActive(Time.Now)) continue;
                enemy.Write<NeedFindPathCooldown>().Reset(Time.Now);
            }
            enemy.Write<NearestTarget>().PrevPosition = target.CurrentPosition;
            enemy.Add<NeedFindPathToTargetTag>();
        }
    }
}
