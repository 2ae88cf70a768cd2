using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Leads enemies that have reached their target from one place around it to another, nearer to the distance that suits them.</summary>
internal abstract class StandingPlaceSystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    protected const float Reach = .25f;

    private RandomState _random = chance.GetEcsRandom();

    protected void ChangePlace(Entity enemy, Vector2 target, float distance)
    {
        var wish = enemy.Read<BehaviorParameters>();
        var wanted = NewDistance(wish, distance, _random.NextInt(wish.MinOptimalDistanceDiff, wish.MaxOptimalDistanceDiff + 1));
        if (wanted == 0 || !grids.TryGetGrid(enemy, out var grid)) return;
        var bearing = MathHelper.Vector2ToDegrees(enemy.WorldPosition() - target);
        enemy.GoTo(grid, places.GetNearestWalkableGridPositionByDistance(grid, target, wanted, bearing - wish.DiffAngle, bearing + wish.DiffAngle));
    }

    /// <summary>The distance after a step towards the one that suits the enemy, or 0 when it should stay.</summary>
    protected virtual float NewDistance(in BehaviorParameters wish, float distance, int step) =>
        Footwork.NewDistance(distance, wish.OptimalDistance, step);
}
