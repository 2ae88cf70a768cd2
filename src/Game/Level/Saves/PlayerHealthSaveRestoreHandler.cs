using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Saves.Run;

/// <summary>Gives the hero of a run that goes on the health that was kept. It comes before anything new is kept.</summary>
internal sealed class PlayerHealthSaveRestoreHandler : IDisposable
{
    private readonly PlayerLevelSave _save;
    private readonly IDisposable _subscription;

    public PlayerHealthSaveRestoreHandler(PlayerLevelSave save, SignalBus signals)
    {
        _save = save;
        _subscription = signals.SubscribeRx<HeroInstantiatedSignal>(signal => Restore(signal.Hero));
    }

    public void Dispose() => _subscription.Dispose();

    private void Restore(IHeroController hero)
    {
        // Who fell begins anew. More than the hero can have means all of it, which the component sees to.
        if (hero.Entity.Has<Health>() && _save.Health > 0) hero.Entity.Write<Health>().Value = _save.Health;
    }
}
