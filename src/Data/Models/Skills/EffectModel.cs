namespace Brevane.Tarnwick.Data.Models.Skills;

public interface IEffectModel
{
    IEffectBaseModel EffectBaseModel { get; }
    IEffectParameters EffectParameters { get; }
}

/// <summary>An effect as one skill uses it.</summary>
public sealed record EffectModel(IEffectBaseModel EffectBaseModel, IEffectParameters EffectParameters) : IEffectModel;
