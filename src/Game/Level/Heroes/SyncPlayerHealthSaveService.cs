using Brevane.Engine.Loop;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Keeps the hero's health for the next time that the run is opened.</summary>
internal sealed class SyncPlayerHealthSaveService : IDisposable
{
    private readonly CompositeDisposable _life = [];
    private readonly PlayerLevelSave _save;
    private readonly SignalBus _signals;
    private readonly GameLoop _loop;
    private readonly CancellationToken _sceneLife;

    public SyncPlayerHealthSaveService(PlayerLevelSave save, SignalBus signals, GameLoop loop, CancellationToken sceneLife)
    {
        (_save, _signals, _loop, _sceneLife) = (save, signals, loop, sceneLife);
        signals.SubscribeRx<HeroInstantiatedSignal>(signal => loop.Forget(Follow(signal.Hero))).AddTo(_life);
    }

    public void Dispose() => _life.Dispose();

    /// <summary>Not at once: what was kept has to be given back to the hero first.</summary>
    private async Task Follow(IHeroController hero)
    {
        await _loop.NextFrame(_sceneLife);
        if (!hero.IsDestroyed) hero.Health.Current.Subscribe(Note).AddTo(_life);
    }

    private void Note(float health)
    {
        _save.Health = health;
        if (health <= 0) _signals.Fire(UpdateSaveSignal.Immediately);   // or who closes the game before he is asked has never fallen
    }
}
