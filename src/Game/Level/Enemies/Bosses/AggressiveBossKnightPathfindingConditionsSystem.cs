/*
 * Asks for a path for an angry knight when its target has moved or when it stands without a path
 * outside the duel. There is no cooldown; the query holds requests back instead, by leaving out
 * knights with a pending request or with PathfindingParams.
 */
namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Lets the knight walk towards its target until the duel begins.</summary>
internal sealed class AggressiveBossKnightPathfindingConditionsSystem : EntitySystem
{
    private const float MinPlayerMoveDistance = .25f;

    private readonly Query _knights =
        Query.All<EnemyTag, CanMoveTag, AggressiveStateTag, KnightBossBehaviorTag, NearestTarget, PathfinderHelper, AttackPositionStatus>()
            .None<MovementBlockTag, OptimalDistanceSearchingStateTag, NeedFindPathToTargetTag, PathfindingParams, DeadTag>();

    protected override void Update()
    {
        foreach (var knight in _knights)
        {
            if (knight.Read<NearestTarget>() is not { Value.IsNull: false } target) continue;
            var hasMoved = Vector2.Distance(target.PrevPosition, target.CurrentPosition) >= MinPlayerMoveDistance;
            var hasArrived = !knight.Read<AttackPositionStatus>().IsActive && knight.Read<PathfinderHelper>().PathIndex < 0;
            if (!hasMoved && !hasArrived) continue;
            // Left alone when only the missing path was the reason, so that small moves still add
            // up to the threshold.
            if (hasMoved) knight.Write<NearestTarget>().PrevPosition = target.CurrentPosition;
            knight.Add<NeedFindPathToTargetTag>();
        }
    }
}
