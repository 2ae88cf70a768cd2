/*
 * Runs two loops over simple enemies, kept apart by MovementBlockTag. Free enemies strike once on
 * coming into reach and take OptimalDistanceSearchingStateTag; from then on, whenever they stand
 * without a path, they spend OptimalAttackQuantity on blows and then move through the base class.
 * Held enemies only spend what is left of that quantity, since the refill belongs to moving.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>
/// Lets enemies in reach of their target strike from where they stand, a few times, and then take another place around it. Who is held there strikes
/// as well.
/// </summary>
[SuspendableSystem]
internal sealed class CheckOptimalDistanceSystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places)
    : StandingPlaceSystem(chance, grids, places)
{
    private readonly Query _enemies =
        Query.All<SimpleEnemyBehaviorTag, EnemyTag, BehaviorParameters, NearestTarget, AttackPositionStatus, OptimalAttackQuantity, PathfinderHelper, Position>()
            .None<AttackTag, StartAttackTag, InActiveTag, MovementBlockTag, DeadTag>();

    private readonly Query _held =
        Query.All<SimpleEnemyBehaviorTag, EnemyTag, OptimalDistanceSearchingStateTag, MovementBlockTag, NearestTarget, OptimalAttackQuantity, PathfinderHelper>()
            .None<AttackTag, StartAttackTag, AttackBlockTag, InActiveTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _enemies)
        {
            if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target) continue;
            var distance = Vector2.Distance(target.CurrentPosition, enemy.WorldPosition());
            var isInReach = distance < enemy.Read<BehaviorParameters>().AttackDistance + Reach;
            enemy.Change(new AttackPositionStatus(isInReach));
            // Losing the state here is what makes the next arrival count as a first one, with a
            // blow that costs nothing from the quantity.
            if (!isInReach) enemy.Remove<OptimalDistanceSearchingStateTag>();
            else if (!enemy.Has<OptimalDistanceSearchingStateTag>())
                enemy.Add<StartAttackTag>().Add<OptimalDistanceSearchingStateTag>().Add<ResetPathTag>();
            else if (enemy.Read<PathfinderHelper>().PathIndex < 0 && !enemy.Has<PathfindingParams>()) Stay(enemy, target.CurrentPosition, distance);
        }
        // A held enemy needs the state already, so it must have come into reach before it was
        // held; the distance is not measured again.
        foreach (var enemy in _held)
            if (!enemy.Read<NearestTarget>().Value.IsNull && enemy.Read<PathfinderHelper>().PathIndex < 0) TryStrikeAgain(enemy);
    }

    private void Stay(Entity enemy, Vector2 target, float distance)
    {
        if (TryStrikeAgain(enemy)) return;
        // The refill comes before the move and does not depend on it. If ChangePlace finds no new
        // distance or no grid, the enemy strikes its next round from the same place.
        ref var attacks = ref enemy.Write<OptimalAttackQuantity>();
        attacks.CurrentValue = attacks.TargetValue;
        ChangePlace(enemy, target, distance);
    }

    private static bool TryStrikeAgain(Entity enemy)
    {
        // With a CurrentValue of 2, two calls strike and leave 0; the third returns false, and a
        // free enemy then moves.
        if (enemy.Read<OptimalAttackQuantity>().CurrentValue < 1) return false;
        enemy.Write<OptimalAttackQuantity>().CurrentValue--;
        enemy.Add<StartAttackTag>();
        return true;
    }
}
