using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Runs;

/// <summary>Knows how often the player has set out to the same place before, so that each time differs from the last.</summary>
internal sealed class Visits(IActionsCounterProvider counter, IDungeonMissionsProvider missions, IStoryModeProgressProvider story)
{
    /// <summary>By its look: the same environment is another place in a later act.</summary>
    public string Place => EnvironmentLook.Of(missions.CurrentMission?.EnvironmentModel?.EnvironmentName ?? "", story.CurrentAct).Tiles;

    /// <summary>Without this run. Those that began in an older version were not counted.</summary>
    public int ToPlace => Math.Max(0, (int)counter.GetActionCount(Key) - 1);

    private string Key => "SetOut." + Place;

    /// <summary>To be called once for each run, as it begins.</summary>
    public void SetOut() => counter.IncrementActionCount(Key);
}
