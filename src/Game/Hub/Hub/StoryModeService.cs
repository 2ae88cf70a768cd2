using Brevane.Engine.Audio;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Hub;

internal interface IStoryModeService
{
    /// <summary>Sets out on the story's next run.</summary>
    void StartMission();
}

internal sealed class StoryModeService(
    ILoadScreen loadScreen,
    ILevelSaveManager levelSaves,
    IDungeonMissionsProvider missions,
    ISaveManager saves,
    ISoundPlayer sounds,
    SignalBus signals,
    IStartSegmentService startSegment) : IStoryModeService
{
    private const string GateUseSoundEventName = "PortalUse";

    public void StartMission()
    {
        var mission = missions.StoryModeMission;
        if (mission is not { LocationPatternId: { } segment, EnvironmentId: { } environment })
            throw new InvalidOperationException("The story has no mission to set out on.");
        loadScreen.Cover(() => SetOut(mission, segment, environment));
        sounds.Play(GateUseSoundEventName);
    }

    private void SetOut(DungeonMissionInfo mission, string segment, string environment)
    {
        signals.Fire(UpdateSaveModeSignal.UnLock);   // or the level would not know of the run
        levelSaves.SetSegment(mission.Lvl, segment, environment);
        mission.IsStarted = true;
        saves.Save(isInstant: true);
        startSegment.StartSegment();
    }
}
