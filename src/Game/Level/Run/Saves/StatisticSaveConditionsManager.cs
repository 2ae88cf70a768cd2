/*
 * Listens for the end of a floor and of a run, and offers each to the statistics. Only when these
 * accept it as newly completed is the game saved, so a repeat costs no write.
 */
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Saves.Run;

/// <summary>Notes each floor and each run that the player gets through for the first time.</summary>
internal sealed class StatisticSaveConditionsManager : IDisposable
{
    private readonly IStatisticProvider _statistics;
    private readonly ILevelParametersSaveProvider _run;
    private readonly ISaveManager _saves;
    private readonly IDisposable[] _subscriptions;

    public StatisticSaveConditionsManager(
        IStatisticProvider statistics, ILevelParametersSaveProvider run, ISaveManager saves, SignalBus signals)
    {
        (_statistics, _run, _saves) = (statistics, run, saves);
        _subscriptions = [signals.SubscribeRx<EndLevelSignal>(EndLevel), signals.SubscribeRx<EndSegmentSignal>(EndSegment)];
    }

    public void Dispose()
    {
        foreach (var subscription in _subscriptions) subscription.Dispose();
    }

    private void EndLevel()
    {
        // The index is read as the signal arrives, so SelectNextLevelInSegment must not have run
        // yet, or the next floor would be noted.
        if (_statistics.TryCompleteLevel(_run.CurrentSegmentIndex, _run.CurrentLevelIndex)) _saves.Save(isInstant: false);
    }

    private void EndSegment()
    {
        // Unlike a floor, a completed run is saved at once.
        if (_statistics.TryCompleteSegment(_run.CurrentSegmentIndex, _run.CurrentSegmentId)) _saves.Save(isInstant: true);
    }
}
