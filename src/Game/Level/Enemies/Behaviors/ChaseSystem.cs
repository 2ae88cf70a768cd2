/*
 * Raises NeedFindPathToTargetTag for angry enemies, with one loop that the empty subclasses bind
 * to three behaviour marks. A request goes out when the target has moved far enough since
 * PrevPosition was last set, or when the enemy has neither a path nor PathfindingParams. The query
 * passes over enemies whose request is still pending, so nobody asks twice.
 */
namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Lets angry enemies ask for a path to their target: when it has moved, and when they have run out of path and cannot strike.</summary>
/// <typeparam name="TBehavior">The mark of the behaviour.</typeparam>
internal abstract class ChaseSystem<TBehavior> : EntitySystem
{
    private const float Noticed = .25f, Pause = .3f;

    private readonly Query _chasing = Query.All<TBehavior, AggressiveStateTag, EnemyTag, CanMoveTag, NearestTarget, NeedFindPathCooldown>()
        .None<MovementBlockTag, OptimalDistanceSearchingStateTag, NeedFindPathToTargetTag, AttackTag, StartAttackTag, WaitEndAttackTag, InActiveTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _chasing)
        {
            if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target || enemy.Read<AttackPositionStatus>().IsActive) continue;
            var hasMoved = Vector2.Distance(target.PrevPosition, target.CurrentPosition) >= Noticed;
            var isLost = enemy.Read<PathfinderHelper>().PathIndex < 0 && !enemy.Has<PathfindingParams>();
            // The pause holds back both reasons. PrevPosition stays as it is meanwhile, so a move
            // made during the pause still counts afterwards.
            if (!hasMoved && !isLost || enemy.Read<NeedFindPathCooldown>().IsActive(Time.Now)) continue;
            // Moved only along with a request, so small steps add up: three of .1 in one direction
            // make .3, which passes .25.
            enemy.Write<NearestTarget>().PrevPosition = target.CurrentPosition;
            enemy.Write<NeedFindPathCooldown>() = new(Pause, Time.Now);
            enemy.Add<NeedFindPathToTargetTag>();
        }
    }
}

internal sealed class AggressivePathfindingConditionsSystem : ChaseSystem<SimpleEnemyBehaviorTag>;

internal sealed class AggressiveHauntPathfindingConditionsSystem : ChaseSystem<HauntEnemyBehaviorTag>;

internal sealed class AggressivePathFindingSpurtBehaviorSystem : ChaseSystem<SpurtBehaviorTag>;
