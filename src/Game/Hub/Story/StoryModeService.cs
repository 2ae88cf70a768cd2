/*
 * Reads the story mission at each call and hands it to SetOutService, so the run is not kept here.
 */
using Brevane.Tarnwick.Missions;

namespace Brevane.Tarnwick.Hub;

internal interface IStoryModeService
{
    /// <summary>Sets out on the story's next run.</summary>
    void StartMission();
}

internal sealed class StoryModeService(IDungeonMissionsProvider missions, SetOutService setOut) : IStoryModeService
{
    public void StartMission() => setOut.SetOut(missions.StoryModeMission);
}
