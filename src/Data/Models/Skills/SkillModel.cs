namespace Brevane.Tarnwick.Data.Models.Skills;

public interface ISkillModel : IIdHolder<string>
{
    IReadOnlyList<IEffectModel> EffectModels { get; }

    /// <summary>Heard when an item casts the skill.</summary>
    string CastSound { get; }
}

public sealed record SkillModel(string Id, IReadOnlyList<IEffectModel> EffectModels, string CastSound) : ISkillModel;
