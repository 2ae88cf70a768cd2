/*
 * Watches for the owner's death and forces the effect's trigger when it comes.
 */
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Abilities;

/// <summary>An owner's death ends the effect at once.</summary>
internal sealed class TargetDiedTriggerHandler(SignalBus signals) : BaseTriggerHandler<TargetDiedTriggerModel>
{
    private IDisposable? _subscription;

    public override void RunListening()
    {
        var isAlive = EffectOwner.Entity.Exists;
        if (isAlive) _subscription = signals.SubscribeRx<EnemyDieSignal>(OnDied);
        // CanFinishedInstance fires at once even for a living owner, so this trigger does not hold
        // up the others; the subscription stays for the death.
        if (!isAlive || TriggerModel.CanFinishedInstance) Fire();
    }

    public override void Dispose() => _subscription?.Dispose();

    private void OnDied(EnemyDieSignal signal)
    {
        // The signal tells of any enemy's death, so the id picks out the owner's.
        if (signal.EnemyInstanceId == EffectOwner.Id) Fire(new([], IsForced: true));
    }
}
