/*
 * Describes a trap as a row of content: its components, its prefab, who can walk over it and how
 * it is timed. TrapModel carries the whole, while the records below it fill its open slots: timing
 * goes into TrapParameters, the pit's effect into Components.
 */
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.Data.Models;

public interface ITrapModel : IIdHolder<string>, IEntityDbModel
{
    IReadOnlyList<IComponentDataModel> Components { get; }
    string TargetPrefab { get; }
    /// <summary>
    /// Null for a trap without such parameters, so check before use.
    /// </summary>
    ITrapParameters? TrapParameters { get; }
    bool IsWalkable { get; }
    bool IsWalkableByPlayer { get; }
    TrapType TrapType { get; }
}

/// <summary>
/// Has no members; a reader must test for the concrete type.
/// </summary>
public interface ITrapParameters;

public sealed record TrapModel(
    string Id,
    IReadOnlyList<IComponentDataModel> Components,
    string TargetPrefab,
    ITrapParameters? TrapParameters,
    bool IsWalkable,
    bool IsWalkableByPlayer,
    TrapType TrapType) : ITrapModel;

/// <summary>How fast a trap waits, springs and stays sprung.</summary>
public sealed record TrapAnimatorParametersModel(
    float TrapIdleTimeMultiplier, float TrapActivationTimeMultiplier, float TrapActiveIdleTimeMultiplier) : ITrapParameters;

/// <summary>What happens to whoever falls into a pit.</summary>
public sealed record DeepTrapEffectParameters(string SkillId, float StunDuration) : IComponentDataModel;
