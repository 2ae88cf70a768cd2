/*
 * Fires when the owner's count of an effect equals the required one, looked up at the start or,
 * unless InvokeOnce is set, awaited through signals.
 */
namespace Brevane.Tarnwick.Abilities;

internal sealed class RequiredEffectCountTriggerHandler(EffectsStackProvider stacks, SignalBus signals)
    : BaseTriggerHandler<RequiredEffectCountTriggerModel>
{
    private IDisposable? _subscription;

    public override void RunListening()
    {
        if (stacks.GetEffectStackCount(EffectOwner.Id, TriggerModel.EffectId) == TriggerModel.RequiredValue) Fire();
        else if (!TriggerModel.InvokeOnce) _subscription = signals.SubscribeRx<ChangeEntityEffectStackSignal>(OnChanged);
    }

    public override void Dispose() => _subscription?.Dispose();

    private void OnChanged(ChangeEntityEffectStackSignal signal)
    {
        // Records compare by value, so this checks unit, effect and count together.
        if (signal != new ChangeEntityEffectStackSignal(EffectOwner.Id, TriggerModel.EffectId, TriggerModel.RequiredValue)) return;
        // Given up before firing, so that later signals do not fire it again.
        Dispose();
        Fire();
    }
}
