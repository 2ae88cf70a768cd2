using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>
/// Lets enemies in reach of their target strike from where they stand, a few times, and then take another place around it, nearer to the
/// distance that suits them.
/// </summary>
/// <typeparam name="TBehavior">The mark of the behaviour.</typeparam>
internal abstract class StandingPlaceSystem<TBehavior>(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private const float Reach = .25f;

    private readonly Query _enemies =
        Query.All<TBehavior, EnemyTag, BehaviorParameters, NearestTarget, AttackPositionStatus, OptimalAttackQuantity, PathfinderHelper, Position>()
            .None<AttackTag, StartAttackTag, InActiveTag, MovementBlockTag, DeadTag>();

    private RandomState _random = chance.GetEcsRandom();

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
        if (NewDistance(enemy, distance) is var wanted && wanted != 0 && grids.TryGetGrid(enemy, out var grid)) Move(enemy, grid, target, wanted);
    }

    private void Move(Entity enemy, ILevelGrid grid, Vector2 target, float distance)
    {
        var way = enemy.WorldPosition() - target;
        var (bearing, arc) = (MathHelper.Vector2ToDegrees(way), enemy.Read<BehaviorParameters>().DiffAngle);
        enemy.GoTo(grid, places.GetNearestWalkableGridPositionByDistance(grid, target, distance, bearing - arc, bearing + arc));
    }

    /// <summary>A step towards the distance that suits the enemy, or 0 when it stands well.</summary>
    private float NewDistance(Entity enemy, float distance)
    {
        var wish = enemy.Read<BehaviorParameters>();
        var step = _random.NextInt(wish.MinOptimalDistanceDiff, wish.MaxOptimalDistanceDiff + 1);
        return Footwork.NewDistance(distance, wish.OptimalDistance, step);
    }
}

[SuspendableSystem]
internal sealed class CheckOptimalDistanceSystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places)
    : StandingPlaceSystem<SimpleEnemyBehaviorTag>(chance, grids, places);

[SuspendableSystem]
internal sealed class CheckOptimalDistanceOptimalDistanceBehaviorSystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places)
    : StandingPlaceSystem<OptimalDistanceBehaviorTag>(chance, grids, places);
