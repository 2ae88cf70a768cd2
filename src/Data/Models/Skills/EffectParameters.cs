namespace Brevane.Tarnwick.Data.Models.Skills;

/// <summary>Whom an effect meets.</summary>
public enum EffectTargets
{
    None,
    Caster,

    /// <summary>The one that the caster has in mind.</summary>
    CurrentTarget,

    /// <summary>Everyone against whom the caster fights.</summary>
    AllTargets,
}

public interface IEffectParameters : IIdHolder<string>
{
    float ImposeChance { get; }
    float ActionChance { get; }
    EffectTargets Targets { get; }
}

/// <param name="ImposeChance">Share of casts that bring the effect.</param>
/// <param name="ActionChance">Share of its moments at which it acts.</param>
public sealed record EffectParameters(string Id, float ImposeChance, float ActionChance, EffectTargets Targets) : IEffectParameters;
