namespace Brevane.Tarnwick.Shots;

/// <summary>Ends the hero's shots beyond his reach. After a ricochet it counts from whom the shot has hit.</summary>
internal sealed class DestroyAmmoByDistance : EntitySystem
{
    private const float AttackMargin = 1.15f;

    private readonly Query _shots = Query.All<Ammo, PlayerTargetTag, Position, AmmoParentEntity, AmmoSpawnPosition>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
        {
            var firer = shot.Read<AmmoParentEntity>().Parent;
            if (!firer.Has<AttackDistance>() || firer.Read<AttackDistance>().Distance is not { } reach) continue;
            if (Flown(shot) > reach * AttackMargin) shot.Add<DisposeTag>();
        }
    }

    private static float Flown(Entity shot)
    {
        var place = shot.WorldPosition();
        if (!HasSprungBack(shot)) return Vector2.Distance(place, shot.Read<AmmoSpawnPosition>().Position);
        return shot.Has<PrevTarget>() && shot.Read<PrevTarget>().Value is var previous && previous.Has<Position>()
            ? Vector2.Distance(place, previous.WorldPosition())
            : 0;
    }

    private static bool HasSprungBack(Entity shot) =>
        shot.Has<AmmoRicochetParameters>() && shot.Read<AmmoRicochetParameters>() is var ricochet && ricochet.Quantity != ricochet.MaxQuantity;
}
