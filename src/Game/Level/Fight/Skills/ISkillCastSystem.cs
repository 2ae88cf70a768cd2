using Brevane.Tarnwick.Data.Models.Skills;

namespace Brevane.Tarnwick.Skills;

internal interface ISkillCastSystem
{
    /// <summary>False while any effect of the skill lives that the same caster has cast.</summary>
    bool CanCast(string skillId, int casterId);

    void CastSkill(string skillId, Entity caster);

    /// <summary>False, and nothing is cast, while an effect of the skill lasts or if it would act on nobody.</summary>
    bool CastSkill(ISkillModel skillModel, int casterId);
}
