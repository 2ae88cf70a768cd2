/*
 * Runs a charge between two marks: SpurtAttackTag asks for it, and EnemyStopPosition shows that it
 * is under way. Begin fixes heading and end point once, so a target that moves aside is not
 * followed. End takes both marks away but leaves WaitEndAttackTag, which AttackEndSpurtSystem
 * removes once AttackEndTag has come too.
 */
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Movement;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Begins and ends the charges: in a straight line, two and a half times as fast, to a point just before where the target stood.</summary>
internal sealed class SpurtAttackSystem(ILevelGridsContainer grids) : EntitySystem
{
    private const string Modifier = "enemy.spurt";

    private const float Boost = 2;

    private readonly Query _charging = Query.All<SpurtBehaviorTag, EnemyTag, EnemyStopPosition, MoveDirection, Position>().None<InActiveTag>();

    private readonly Query _ready = Query.All<SpurtBehaviorTag, EnemyTag, SpurtAttackTag, MoveDirection, NearestTarget, Position>()
        .None<MovementBlockTag, StartAttackTag, AttackTag, EnemyStopPosition, InActiveTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _charging)
            if (HasArrived(enemy)) End(enemy);
        foreach (var enemy in _ready)
            if (enemy.Read<NearestTarget>() is { Value.IsNull: false } target) Begin(enemy, target.CurrentPosition);
    }

    private bool HasArrived(Entity enemy)
    {
        var (place, heading) = (enemy.WorldPosition(), enemy.Read<MoveDirection>().Value);
        // The sign turns as soon as the point is passed, so a long frame cannot miss it: heading
        // (1, 0), stop at x 5 and enemy at x 5.2 give -.2.
        if (Vector2.Dot(enemy.Read<EnemyStopPosition>().Value - place, heading) <= 0) return true;
        // Looks half a unit ahead. A place with no node counts as a wall too.
        return grids.TryGetGrid(enemy, out var grid) && grid.GetNode(place + heading * .5f) is not { IsWalkable: true };   // a wall
    }

    private static void End(Entity enemy)
    {
        enemy.Buffer<MoveSpeedMultiplierModifier>().Switch(Modifier, isActive: false, Boost);
        enemy.Remove<SpurtAttackTag>().Remove<AttackTag>().Remove<EnemyStopPosition>().Remove<IgnoreTrapsTag>();
        enemy.Write<MoveDirection>() = default;
    }

    private static void Begin(Entity enemy, Vector2 target)
    {
        var way = target - enemy.WorldPosition();
        // A target on the very same spot gives no direction to normalize, so the charge goes along
        // X.
        var heading = way == default ? Vector2.UnitX : Vector2.Normalize(way);
        enemy.Buffer<MoveSpeedMultiplierModifier>().Switch(Modifier, isActive: true, Boost);
        enemy.Write<MoveDirection>() = heading;
        // Gives up the path it was walking, since the charge has its own heading.
        enemy.Write<PathfinderHelper>().PathIndex = -1;
        // The end lies one unit short: a target 4 away gives a charge of 3. From nearer than 1 the
        // point is already behind, and the next check ends the charge.
        enemy.Remove<AttackEndTag>().Add<WaitEndAttackTag>().Add<StartAttackTag>().Add<ResetPathTag>().Add<IgnoreTrapsTag>()
            .Set(new AttackTargetAnimation("Attack2")).Set(new EnemyStopPosition(target - heading));
    }
}
