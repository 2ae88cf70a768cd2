using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Runs;

/// <summary>Knows how often the player has set out for the same mission and to the same place before, so that each time differs from the last.</summary>
internal sealed class Visits(IActionsCounterProvider counter, IDungeonMissionsProvider missions, IStoryModeProgressProvider story)
{
    /// <summary>By its look: the same environment is another place in a later act.</summary>
    public string Place => EnvironmentLook.Of(missions.CurrentMission?.EnvironmentModel?.EnvironmentName ?? "", story.CurrentAct).Tiles;

    public int ToPlace => CountOf(Place);

    public int ToMission => CountOf(missions.CurrentMission?.LocationPatternId);

    /// <summary>To be called once for each run, as it begins.</summary>
    public void SetOut()
    {
        counter.IncrementActionCount(KeyOf(Place));
        counter.IncrementActionCount(KeyOf(missions.CurrentMission?.LocationPatternId));
    }

    private static string KeyOf(string? goal) => "SetOut." + goal;

    /// <summary>Without this run. Those that began in an older version were not counted.</summary>
    private int CountOf(string? goal) => Math.Max(0, (int)counter.GetActionCount(KeyOf(goal)) - 1);
}
