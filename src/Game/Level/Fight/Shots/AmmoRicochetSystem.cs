namespace Brevane.Tarnwick.Shots;

/// <summary>Sends a shot that has hit on to the next target in reach, with less damage each time.</summary>
internal sealed class AmmoRicochetSystem : EntitySystem
{
    private readonly Query _shots =
        Query.All<Ammo, PlayerTargetTag, MoveDirection, AmmoRicochetParameters, PrevTarget, Damage, NearestTarget, Position>().None<DisposeTag>();
    private readonly Query _targets = Query.All<PlayerTargetTag, CanReceiveDamage, Position>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
        {
            ref var ricochet = ref shot.Write<AmmoRicochetParameters>();
            Weaken(shot.Buffer<Damage>(), ricochet.DamageDecreaseModifier);
            var hit = shot.Read<NearestTarget>().Value;
            if (FindNext(shot, hit, ricochet.Radius) is { IsNull: false } next) Turn(shot, next);
            else shot.Add<DisposeTag>();
            shot.Set(new PrevTarget(hit)).Remove<NearestTarget>();
            ricochet.Quantity--;
            if (ricochet.IsEnded) shot.Add<DisposeTag>();
        }
    }

    private static void Weaken(Buffer<Damage> hits, float factor)
    {
        for (var index = 0; index < hits.Count; index++) hits[index] = hits[index] with { Value = hits[index].Value * factor };
    }

    private Entity FindNext(Entity shot, Entity hit, float radius)
    {
        Entity nearest = default;
        foreach (var target in _targets)
        {
            var distance = Vector2.Distance(target.WorldPosition(), shot.WorldPosition());
            if (target != hit && distance <= radius) (nearest, radius) = (target, distance);
        }
        return nearest;
    }

    private static void Turn(Entity shot, Entity next)
    {
        var way = (next.WorldPosition() - shot.WorldPosition()).Normalized();
        shot.Write<MoveDirection>() = way;
        if (shot.Has<Rotation>()) shot.Write<Rotation>() = new(MathHelper.Vector2ToDegrees(way));
    }
}
