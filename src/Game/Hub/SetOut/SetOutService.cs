/*
 * Begins a new run from a mission. SetOut checks that the mission names a segment and an
 * environment, then hands Begin to the load screen as a callback and plays the gate's sound. Begin
 * writes the run and the mission's state, saves them, and leaves the change of scene to
 * IStartSegmentService.
 */
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Hub;

internal interface IStoryModeService
{
    /// <summary>Sets out on the story's next run.</summary>
    void StartMission();
}

/// <summary>The one way into a new run, whether for the story or on an assignment.</summary>
internal sealed class SetOutService(
    ILoadScreen loadScreen,
    ILevelSaveManager levelSaves,
    IDungeonMissionsProvider missions,
    ISaveManager saves,
    ISoundEffectPlayer sounds,
    IStartSegmentService startSegment) : IStoryModeService
{
    private const string GateUseSoundEventName = "PortalUse";

    public void StartMission() => SetOut(missions.StoryModeMission);

    public void SetOut(DungeonMissionInfo mission)
    {
        if (mission is not { LocationPatternId: { } segment, EnvironmentId: { } environment })
            throw new InvalidOperationException($"{mission.Id ?? "The mission"} leads nowhere.");
        loadScreen.Cover(() => Begin(mission, segment, environment), environment);
        sounds.PlayEvent(GateUseSoundEventName);
    }

    private void Begin(DungeonMissionInfo mission, string segment, string environment)
    {
        // The save below must come after these three steps, or it would lack the segment, the
        // started mark or the current mission.
        levelSaves.SetSegment(mission.Lvl, segment, environment);
        mission.IsStarted = true;
        missions.SetCurrentMission(mission);
        saves.Save(isInstant: true);
        startSegment.StartSegment();
    }
}
