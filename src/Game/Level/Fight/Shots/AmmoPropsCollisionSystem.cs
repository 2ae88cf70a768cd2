namespace Brevane.Tarnwick.Shots;

/// <summary>Lets the hero's shots hit what can be broken.</summary>
internal sealed class AmmoPropsCollisionSystem : EntitySystem
{
    private readonly Query _shots = Query.All<Ammo, PlayerTargetTag, PrevTarget, Position>().None<DisposeTag, NearestTarget>();
    private readonly Query _props = Query.All<CanReceiveDamage, DestroyableProps, PropsBounds>().None<DisposeTag, InActiveTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
            if (Find(shot) is { IsNull: false } prop) shot.Set(new NearestTarget { Value = prop });
    }

    private Entity Find(Entity shot)
    {
        var (place, previous) = (shot.WorldPosition(), shot.Read<PrevTarget>().Value);
        foreach (var prop in _props)
            if (prop != previous && prop.Read<PropsBounds>().IsInside(place)) return prop;
        return default;
    }
}
