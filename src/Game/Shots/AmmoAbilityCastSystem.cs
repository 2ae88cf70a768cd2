using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Skills;

namespace Brevane.Tarnwick.Shots;

/// <summary>Casts what a shot carries: on whom it hits, or where it ends.</summary>
internal sealed class AmmoAbilityCastSystem(ISkillCastSystem skills) : EntitySystem
{
    private readonly Query _hits = Query.All<Ammo, NearestTarget, AmmoSkill>().None<DisposeTag, AmmoDestroySkill>();
    private readonly Query _ending = Query.All<Ammo, AmmoDestroySkill, AutoDispose, AmmoSkill>();

    protected override void Update()
    {
        foreach (var shot in _hits)
            if (!shot.Read<NearestTarget>().Value.IsNull) Cast(shot);
        foreach (var shot in _ending) Cast(shot);
    }

    private void Cast(Entity shot)
    {
        if (shot.Read<AmmoSkill>().SkillId is { Length: > 0 } skill) skills.CastSkill(skill, shot);
    }
}
