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
        // Who fell is asked again, or closing the game would be a way back to life. More than the hero can have means all of it.
        if (hero.Entity.Has<Health>()) hero.Entity.Write<Health>().Value = _save.Health;
    }
}
