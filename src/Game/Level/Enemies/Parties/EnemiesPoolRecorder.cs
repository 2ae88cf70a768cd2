using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Enemies.Parties;

/// <summary>Notes for each floor of the run which of its pools of enemies it has. Whoever comes again finds the next one.</summary>
internal sealed class EnemiesPoolRecorder : IDisposable
{
    private readonly ISegmentManager _segments;
    private readonly IStatisticProvider _statistics;
    private readonly ILevelParametersSaveProvider _run;
    private readonly IDisposable _subscription;

    public EnemiesPoolRecorder(ISegmentManager segments, IStatisticProvider statistics, ILevelParametersSaveProvider run, SignalBus signals)
    {
        (_segments, _statistics, _run) = (segments, statistics, run);
        _subscription = signals.SubscribeRx<StartLevelSignal>(Note);
    }

    public void Dispose() => _subscription.Dispose();

    private void Note()
    {
        // A run that goes on has a note of its floor already.
        if (_run.SelectedEnemiesPools.Count > _run.CurrentLevelIndex) return;
        if (_segments.GetCurrentLevelSpawnModel()?.EnemiesPool is not { Count: > 0 } pools) return;
        _run.SelectedEnemiesPools.Add(pools[_statistics.SegmentPassesNumber(_run.CurrentSegmentId ?? "") % pools.Count].Id);
    }
}
