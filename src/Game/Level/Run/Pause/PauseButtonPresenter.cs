using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Runs;

/// <summary>Decides whether there is a pause button. The first run is to be seen without controls that are not needed yet.</summary>
internal sealed class PauseButtonPresenter : IDisposable
{
    private readonly Rx<bool> _isShown = new(false);
    private readonly IDisposable _subscription;

    public PauseButtonPresenter(SignalBus signals, IStatisticProvider statistics) =>
        _subscription = signals.SubscribeRx<StartSegmentSignal>(() => (_isShown.Value, HasRun) = (!statistics.IsFirstTutorSegment, true));

    public ReadOnlyReactiveProperty<bool> IsShownRx => _isShown;

    /// <summary>Whether there is anything to pause yet.</summary>
    public bool HasRun { get; private set; }

    public void Dispose() => _subscription.Dispose();
}
