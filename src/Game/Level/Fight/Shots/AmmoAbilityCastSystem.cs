using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Skills;

namespace Brevane.Tarnwick.Shots;

/// <summary>Casts what a shot carries: on whom it hits, or where it ends.</summary>
internal sealed class AmmoAbilityCastSystem(ISkillCastSystem skills, AbilityCastAdapter abilities) : EntitySystem
{
    private readonly Query _hits = Query.All<Ammo, NearestTarget, AmmoSkill>().None<DisposeTag, AmmoDestroySkill>();
    private readonly Query _bursting = Query.All<Ammo, AmmoDestroySkill, Position>().Added<AutoDispose>();
    private readonly Query _ending = Query.All<Ammo, AmmoDestroySkill, AutoDispose, AmmoSkill>();

    protected override void Update()
    {
        foreach (var shot in _hits)
        {
            var (target, skill) = (shot.Read<NearestTarget>(), shot.Read<AmmoSkill>().SkillId);
            if (target.Value.IsNull || string.IsNullOrEmpty(skill)) continue;
            if (skill.Contains("ability", StringComparison.Ordinal)) abilities.TryToCast(skill, [target.InstanceId]);
            else skills.CastSkill(skill, shot);
        }
        foreach (var shot in _bursting) shot.Object<SceneObject>()?.Find<ShotImpact>()?.Show(shot.WorldPosition());
        foreach (var shot in _ending)
            if (shot.Read<AmmoSkill>().SkillId is { Length: > 0 } skill) skills.CastSkill(skill, shot);
    }
}
