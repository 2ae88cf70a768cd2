using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Hub;

/// <summary>Says what the next mission is: its goal, how long it takes and what it brings.</summary>
internal sealed class StoryModeMissionInfoController : SceneComponent
{
    [Required] private readonly Label _missionTitle = null!, _goalValue = null!, _durationValue = null!, _rewardValue = null!, _ending = null!;
    [Required] private readonly SceneObject _goal = null!, _length = null!, _points = null!, _done = null!;

    [Inject] private readonly IDungeonMissionsProvider _missions = null!;
    [Inject] private readonly IStoryModeProgressProvider _progress = null!;
    [Inject] private readonly IGeneralGameEntitiesProvider _entities = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly SignalBus _signals = null!;

    protected override void OnCreated()
    {
        _progress.CurrentMissionModelRx.CombineLatest(_progress.IsActComplectedRx, (mission, _) => mission).Subscribe(UpdateInfo).AddTo(this);
        // A run that was drawn before is whole only when all of the save is read.
        _signals.SubscribeRx<SaveLoadedSignal>(() => UpdateInfo(_progress.CurrentMissionModelRx.CurrentValue)).AddTo(this);
    }

    /// <summary>Says that the act or the story is done. The mission alone would look as if the last win had not counted.</summary>
    private void TellEnd(string title, string description)
    {
        _missionTitle.Show(title);
        _ending.Show(description);
    }

    private void UpdateInfo(IStoryModeMissionModel? mission)
    {
        if (mission is null) return;
        var run = _missions.StoryModeMission;
        _missionTitle.Write($"{_texts.Get("ui.label.mission")} {mission.MissionIndex}");
        if (run.SegmentSpawnModel is { } segment) _durationValue.Show($"id.{segment.Duration}".ToLowerInvariant());
        if (run.QuestInfo?.CurrentGoal is { } goal) _goalValue.Write(goal.FillDescription(_texts.Get($"{goal.Id}.description"), _texts));
        var level = _entities.GetGeneralsGameEntities().StoryModeLevelModels.FirstOrDefault(level => level.Id == mission.LevelModelId);
        _rewardValue.Write($"+{level?.ProgressPoints}");
        var (isActDone, isTold) = (_progress.IsActComplectedRx.CurrentValue, _progress.IsStoryTold);
        _done.IsActive = isActDone;
        _length.IsActive = !isActDone;
        _goal.IsActive = !isActDone && !isTold;
        _points.IsActive = _goal.IsActive && !_progress.IsLastMission;   // there the way is at its end
        _ending.SceneObject.IsActive = isActDone || isTold;
        if (isActDone) TellEnd("ui.story.act.done", "ui.story.act.done.description");
        else if (isTold) TellEnd("ui.story.told", "ui.story.told.description");
    }
}
