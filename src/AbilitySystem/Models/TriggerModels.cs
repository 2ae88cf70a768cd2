using Brevane.Toolkit;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Says when an effect acts, or when it ends.</summary>
public interface ITriggerModel
{
    /// <summary>Falls silent after the first time.</summary>
    bool InvokeOnce { get; }
}

public sealed record InstantTriggerModel(bool InvokeOnce = true) : ITriggerModel
{
    public static readonly InstantTriggerModel Value = new();
}

public sealed record TimerTriggerModel(float Seconds, bool InvokeOnce = true) : ITriggerModel;

/// <summary>At once, and then again and again.</summary>
public sealed record EveryTimeExpiredTriggerModel(float TickDelay, bool InvokeOnce) : ITriggerModel;

/// <param name="Chance">From 0 to 1, drawn once.</param>
public sealed record ChanceTriggerModel(float Chance, bool InvokeOnce = true) : ITriggerModel;

/// <summary>The moment of an event in the owner's clips, such as "OnAttackEvent". Each source is heard once only.</summary>
public sealed record AnimationEventTriggerModel(string EventName, bool InvokeOnce) : ITriggerModel;

/// <summary>The moment at which the owner begins or ends what it shows, such as "Attack2". Each animator is heard once only.</summary>
public sealed record AnimationStateChangedTriggerModel(string StateName, AnimatorStateMachineEvent Callback, bool InvokeOnce) : ITriggerModel;

/// <param name="CatchDelay">Seconds until the same target is caught again.</param>
/// <param name="MaxCatchCount">For each target; below 1 there is no limit.</param>
public sealed record EffectAreaCatchTargetTriggerModel(
    IAreaBasedTargetModel AreaBasedTargetModel, float CatchDelay, int MaxCatchCount = -1, bool InvokeOnce = false) : ITriggerModel;

/// <summary>When the owner has exactly so many effects of a kind.</summary>
public sealed record RequiredEffectCountTriggerModel(string EffectId, int RequiredValue, bool InvokeOnce) : ITriggerModel;

/// <param name="CanFinishedInstance">Counts as fired from the start, so that other triggers alone decide unless the owner dies.</param>
public sealed record TargetDiedTriggerModel(bool CanFinishedInstance, bool InvokeOnce = false) : ITriggerModel;
