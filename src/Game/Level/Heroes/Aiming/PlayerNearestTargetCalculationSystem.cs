/*
 * Searches afresh in every update for the nearest candidate within the hero's attack distance, and
 * keeps the choice in NearestTarget, which aiming and the target mark read. Choose decides whether
 * a new find may replace the present target yet, so the two can differ for a while.
 */
namespace Brevane.Tarnwick.Heroes;

/// <summary>Chooses whom the hero shoots: the nearest in reach.</summary>
[SuspendableSystem]
internal sealed class PlayerNearestTargetCalculationSystem : EntitySystem
{
    private readonly Query _heroes =
        Query.All<MainPlayerTag, HeroController, Position, NearestTarget, NearestTargetChangeDelay, AttackDistance>();

    // A power arrow is no ammo, but a shot of the hero's all the same.
    private readonly Query _candidates = Query.All<PlayerTargetTag, InstanceId, Position>()
        .None<DeadTag, DisposeTag, AmmoParentEntity, InActiveTag>();

    protected override void Update()
    {
        foreach (var hero in _heroes)
        {
            var nearest = Nearest(hero);
            // Tells whether anyone is in reach now, even while Choose still holds on to another
            // target.
            if (hero.Object<HeroController>() is { } controller) controller.IsAttackRadius.Value = !nearest.IsNull;
            Choose(hero, nearest);
        }
    }

    private Entity Nearest(Entity hero)
    {
        // Starting from the squared reach lets one comparison test both range and nearness. A
        // candidate exactly at the limit is left out.
        var (place, distance, nearest) = (hero.WorldPosition(), hero.Read<AttackDistance>().DistanceSqr, default(Entity));
        foreach (var candidate in _candidates)
        {
            var other = Vector2.DistanceSquared(candidate.WorldPosition(), place);
            if (other < distance) (distance, nearest) = (other, candidate);
        }
        return nearest;
    }

    private void Choose(Entity hero, Entity nearest)
    {
        ref var target = ref hero.Write<NearestTarget>();
        if (nearest == target.Value)
        {
            if (!nearest.IsNull) target.CurrentPosition = nearest.WorldPosition();
            return;
        }
        ref var delay = ref hero.Write<NearestTargetChangeDelay>();
        // A living target is kept until the timestamp: with a Delay of .5, a change at 10 holds
        // off the next one through 10.5. A dead or vanished target is replaced at once.
        if (Time.Elapsed <= delay.NextChangeTimestamp && target.Value.Exists && !target.Value.Has<DeadTag>()) return;
        delay.NextChangeTimestamp = Time.Elapsed + delay.Delay;
        target = target with
        {
            PreviousValue = target.Value,
            Value = nearest,
            CurrentPosition = nearest.IsNull ? default : nearest.WorldPosition(),
            InstanceId = nearest.IsNull ? 0 : nearest.Read<InstanceId>(),
        };
    }
}
