/*
 * Holds whether the hero is in safe mode and tells its subscribers; it begins as true, changes
 * through SetSafeMode and is set to true once more by the first StartLevelSignal.
 */
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Heroes;

internal interface IHeroSafeModeProvider
{
    /// <summary>True between fights: the weapon is lowered.</summary>
    ReadOnlyReactiveProperty<bool> SafeMode { get; }

    /// <summary>Told even if nothing changes.</summary>
    void SetSafeMode(bool safeMode);
}

internal sealed class HeroSafeModeProvider : IHeroSafeModeProvider, IDisposable
{
    private readonly Rx<bool> _safeMode = new(true);
    private readonly IDisposable _start;

    public HeroSafeModeProvider(SignalBus signals) => _start = signals.SubscribeRx<StartLevelSignal>(_ => OnFirstFloor());

    public ReadOnlyReactiveProperty<bool> SafeMode => _safeMode;

    /// <summary>
    /// OnNext rather than a plain assignment, so that the same value set again still reaches the
    /// subscribers.
    /// </summary>
    public void SetSafeMode(bool safeMode) => _safeMode.OnNext(safeMode);

    public void Dispose()
    {
        _start.Dispose();
        _safeMode.Dispose();
    }

    private void OnFirstFloor()
    {
        // Ends its own subscription, so later StartLevelSignals leave the mode as it is.
        _start.Dispose();
        SetSafeMode(true);
    }
}
