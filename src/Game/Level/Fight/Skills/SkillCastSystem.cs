/*
 * Checks whether a caster may cast a skill, then rolls the chance of each effect and lets
 * EffectMaker build those that succeed. No cooldown is stored here: a skill is blocked while the
 * query still finds one of its effects from the same caster.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Skills;

namespace Brevane.Tarnwick.Skills;

/// <summary>Casts skills: each of their effects becomes an entity of its own.</summary>
/// <remarks>Shots cast all the time, and walking a list that may be of any kind allocates; hence the loops by index.</remarks>
internal sealed class SkillCastSystem(EntityManager entities, ILevelGameEntitiesProvider content, EffectMaker effects, Random random)
    : ISkillCastSystem
{
    private readonly Query _living = Query.All<EffectTag, EffectData, EffectCaster>().In(entities);

    public bool CanCast(string skillId, int casterId) => Find(skillId) is { } skill && CanCast(skill, casterId);

    public void CastSkill(string skillId, Entity caster)
    {
        if (caster.Has<InstanceId>() && Find(skillId) is { } skill && CanCast(skill, caster.Read<InstanceId>())) Cast(skill, caster);
    }

    public bool CastSkill(ISkillModel skillModel, int casterId)
    {
        // The null check also covers an id that belongs to no living entity, since the lookup may
        // give a null entity.
        if (!CanCast(skillModel, casterId) || entities.GetEntityWithInstanceId(casterId) is not { IsNull: false } caster) return false;
        // One effect that reaches somebody is enough; Cast then rolls for all of them.
        if (!skillModel.EffectModels.Any(effect => effects.ActsOnAnybody(effect, caster))) return false;
        Cast(skillModel, caster);
        return true;
    }

    private bool CanCast(ISkillModel skill, int casterId)
    {
        // Effects are matched by effect id, not by skill, so two skills that share an effect block
        // each other for the same caster.
        foreach (var living in _living)
            if (living.Read<EffectCaster>().InstanceId == casterId && HasEffect(skill, living.Read<EffectData>().Id)) return false;
        return true;
    }

    private static bool HasEffect(ISkillModel skill, string effectId)
    {
        for (var index = 0; index < skill.EffectModels.Count; index++)
            if (skill.EffectModels[index].EffectBaseModel.Id == effectId) return true;
        return false;
    }

    private void Cast(ISkillModel skill, Entity caster)
    {
        // NextSingle lies from 0 up to but not including 1, so a chance of 1 succeeds every time
        // and 0 never does. Each effect rolls separately, and a cast may therefore make none.
        for (var index = 0; index < skill.EffectModels.Count; index++)
            if (random.NextSingle() < skill.EffectModels[index].EffectParameters.ImposeChance) effects.Make(skill.EffectModels[index], caster);
    }

    private ISkillModel? Find(string skillId)
    {
        var skills = content.GetLevelGameEntities().SkillModels;
        for (var index = 0; index < skills.Count; index++)
            if (skills[index].Id == skillId) return skills[index];
        return null;
    }
}
