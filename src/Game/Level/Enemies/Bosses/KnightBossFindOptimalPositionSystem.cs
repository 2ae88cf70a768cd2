using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Moves the duelling knight to its target's side, nearer to where its sword reaches.</summary>
internal sealed class KnightBossFindOptimalPositionSystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private readonly Query _knights =
        Query.All<EnemyTag, OptimalDistanceSearchingStateTag, KnightBossBehaviorTag, PathfinderHelper, OptimalAttackQuantity, NearestTarget, BossKnightBehaviorParameters>()
            .None<MovementBlockTag, AttackTag, StartAttackTag, DeadTag>();

    private RandomState _random = chance.GetEcsRandom();

    protected override void Update()
    {
        foreach (var knight in _knights)
        {
            if (knight.Read<PathfinderHelper>().PathIndex >= 0 || !grids.TryGetGrid(knight, out var grid)) continue;
            ref var attacks = ref knight.Write<OptimalAttackQuantity>();
            attacks.CurrentValue = attacks.TargetValue;
            var (wish, target) = (knight.Read<BossKnightBehaviorParameters>(), knight.Read<NearestTarget>().CurrentPosition);
            var way = knight.WorldPosition() - target;
            var step = _random.NextInt(wish.MinOptimalDistanceDiff, wish.MaxOptimalDistanceDiff + 1);
            var distance = Footwork.NewDistance(way.Length(), wish.CloseAttackDistance, step);
            if (distance == 0 && !CheckBossKnightAttackDistanceSystem.IsLevel(way)) distance = wish.CloseAttackDistance;
            if (distance == 0) continue;
            var side = way.X > 0 ? 0 : 180;
            knight.GoTo(grid, places.GetNearestWalkableGridPositionByDistance(grid, target, distance, side + wish.DiffAngle, side - wish.DiffAngle));
        }
    }
}
