/*
 * Answers which floor of the run the hero is on, from the floor index in the save and the floors
 * of the current segment. It keeps no position itself, so a change to the save shows in the next
 * answer. On EndSegmentSignal it completes the story mission, removes it and counts the attempt.
 */
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Runs;

internal interface ISegmentManager
{
    void SelectNextLevelInSegment();

    /// <summary>The floor that the hero is on. Null beyond the last one.</summary>
    IFloorModel? GetCurrentLevelSpawnModel();

    bool IsLastCurrentFloor();

    bool IsBossLevel();
}

/// <summary>Knows which floor of the run comes next, and writes down a run that was won.</summary>
internal sealed class SegmentManager : ISegmentManager, IDisposable
{
    private readonly ILevelParametersSaveProvider _run;
    private readonly ISegmentProvider _segment;
    private readonly IDungeonMissionsProvider _missions;
    private readonly IStoryModeProgressProvider _story;
    private readonly IPlayerGameStatisticsContainer _statistics;
    private readonly IDisposable _subscription;

    public SegmentManager(
        ILevelParametersSaveProvider run,
        ISegmentProvider segment,
        IDungeonMissionsProvider missions,
        IStoryModeProgressProvider story,
        IPlayerGameStatisticsContainer statistics,
        SignalBus signals)
    {
        (_run, _segment, _missions, _story, _statistics) = (run, segment, missions, story, statistics);
        _subscription = signals.SubscribeRx<EndSegmentSignal>(Complete);
    }

    /// <summary>
    /// Has no upper bound: past the last floor GetCurrentLevelSpawnModel gives null.
    /// </summary>
    public void SelectNextLevelInSegment() => _run.CurrentLevelIndex++;

    public IFloorModel? GetCurrentLevelSpawnModel() => _segment.CurrentSegment?.Floors.ElementAtOrDefault(_run.CurrentLevelIndex);

    /// <summary>
    /// With 5 floors this is true at index 4. Without a segment the count is null, which equals no
    /// number, so the answer is false.
    /// </summary>
    public bool IsLastCurrentFloor() => _segment.CurrentSegment?.Floors.Count == _run.CurrentLevelIndex + 1;

    /// <summary>
    /// Needs the current mission, so ask before Complete removes it; without one the answer is
    /// false.
    /// </summary>
    public bool IsBossLevel() => IsLastCurrentFloor() && _missions.CurrentMission?.Model?.DungeonMissionType == DungeonMissionType.Boss;

    public void Dispose() => _subscription.Dispose();

    private void Complete()
    {
        // The story is told first, while the mission is still on record.
        _story.CompleteMission();
        _missions.RemoveCompleted();
        _statistics.AddAttempt(_segment.CurrentSegmentIndex);
    }
}
