namespace Brevane.Tarnwick.Data.Models.Skills;

public enum DurationType { None, Time, Ticks, CasterDie }

public interface IEffectDurationModel
{
    float Value { get; }
    DurationType Type { get; }
}

/// <param name="Value">Seconds, or how often it acts.</param>
public sealed record EffectDurationModel(float Value, DurationType Type) : IEffectDurationModel;
