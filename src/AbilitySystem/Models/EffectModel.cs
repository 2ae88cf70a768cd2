namespace Brevane.Tarnwick.Abilities;

/// <summary>One thing that an ability does to whom it is meant for.</summary>
/// <param name="InvokePredicate">When all of these have fired it acts, and again each time that one of them fires anew.</param>
/// <param name="CompletionPredicate">When all of these have fired it ends.</param>
/// <param name="LogicModels">What it does, in order.</param>
/// <param name="MaxStack">How many of its kind one unit is known to have.</param>
public sealed record EffectModel(
    string Id,
    ITargetModel TargetModel,
    IReadOnlyList<ITriggerModel> InvokePredicate,
    IReadOnlyList<ITriggerModel> CompletionPredicate,
    IReadOnlyList<IEffectActionModel>? LogicModels = null,
    int MaxStack = 1)
{
    public IReadOnlyList<IEffectActionModel> LogicModels { get; } = LogicModels ?? [];
}
