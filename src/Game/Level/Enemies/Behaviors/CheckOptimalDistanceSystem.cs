using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Lets enemies in reach of their target strike from where they stand, a few times, and then take another place around it.</summary>
[SuspendableSystem]
internal sealed class CheckOptimalDistanceSystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places)
    : StandingPlaceSystem(chance, grids, places)
{
    private readonly Query _enemies =
        Query.All<SimpleEnemyBehaviorTag, EnemyTag, BehaviorParameters, NearestTarget, AttackPositionStatus, OptimalAttackQuantity, PathfinderHelper, Position>()
            .None<AttackTag, StartAttackTag, InActiveTag, MovementBlockTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _enemies)
        {
            if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target) continue;
            var distance = Vector2.Distance(target.CurrentPosition, enemy.WorldPosition());
            var isInReach = distance < enemy.Read<BehaviorParameters>().AttackDistance + Reach;
            enemy.Change(new AttackPositionStatus(isInReach));
            if (!isInReach) enemy.Remove<OptimalDistanceSearchingStateTag>();
            else if (!enemy.Has<OptimalDistanceSearchingStateTag>())
                enemy.Add<StartAttackTag>().Add<OptimalDistanceSearchingStateTag>().Add<ResetPathTag>();
            else if (enemy.Read<PathfinderHelper>().PathIndex < 0 && !enemy.Has<PathfindingParams>()) Stay(enemy, target.CurrentPosition, distance);
        }
    }

    private void Stay(Entity enemy, Vector2 target, float distance)
    {
        ref var attacks = ref enemy.Write<OptimalAttackQuantity>();
        if (attacks.CurrentValue-- >= 1)
        {
            enemy.Add<StartAttackTag>();
            return;
        }
        attacks.CurrentValue = attacks.TargetValue;
        ChangePlace(enemy, target, distance);
    }
}
