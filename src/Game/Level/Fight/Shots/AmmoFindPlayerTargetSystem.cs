using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Shots;

/// <summary>Lets the hero's shots find whom they hit.</summary>
internal sealed class AmmoFindPlayerTargetSystem : EntitySystem
{
    private readonly Query _shots = Query.All<Ammo, PlayerTargetTag, PrevTarget, Position>().None<DisposeTag, NearestTarget>();
    private readonly Query _targets = Query.All<PlayerTargetTag, CanReceiveDamage, InstanceId, CharacterColliderService>()
        .None<DeadTag, DisposeTag, InActiveTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
            if (Find(shot) is { IsNull: false } target)
                shot.Set(new NearestTarget { Value = target, InstanceId = target.Read<InstanceId>() });
    }

    private Entity Find(Entity shot)
    {
        var (place, previous) = (shot.WorldPosition(), shot.Read<PrevTarget>().Value);
        foreach (var target in _targets)
            if (target != previous && target.Object<CharacterColliderService>()?.IsCollision(place) == true) return target;
        return default;
    }
}
