using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Hud;

/// <summary>Shows what the run is for, and how far it has come.</summary>
internal sealed class DungeonMissionQuestsPresenter : SceneComponent
{
    [Inject] private readonly IDungeonMissionsProvider _missions = null!;
    [Inject] private readonly ILevelParametersSaveProvider _run = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly SignalBus _signals = null!;

    private GoalInfo? _goal;
    private int _shown;

    protected override void OnCreated()
    {
        _signals.SubscribeRx<StartLevelSignal>(Present).AddTo(this);
        Present();
    }

    protected override void Update()
    {
        if (_goal is { } goal && goal.CurrentAmount != _shown) Present();
    }

    private void Present()
    {
        var mission = _missions.CurrentMission;
        // Once the quest is fulfilled its last words stay.
        _goal = mission?.QuestInfo?.CurrentGoal ?? _goal;
        SceneObject.IsActive = _goal is not null;
        if (_goal is not { } goal) return;
        _shown = goal.CurrentAmount;
        var (done, all) = IsAboutFloors(mission) ? (_run.CurrentLevelIndex + 1, mission!.SegmentSpawnModel!.Floors.Count) : (_shown, goal.TargetAmount);
        var description = goal.FillDescription(_texts.Get(goal.Id + ".description"), _texts);
        SceneObject.Get<Piece>().Set("text", null).Set("value", $"{description} - <color=#F6E19C>{done} / {all}</color>");
    }

    /// <summary>To clear a run is one deed; its floors tell more of the way.</summary>
    private static bool IsAboutFloors(DungeonMissionInfo? mission) =>
        mission is { Model.DungeonMissionType: DungeonMissionType.Usual, SegmentSpawnModel: not null } &&
        mission.QuestInfo?.CurrentTask is KillAllSegmentEnemiesGoalParameters;
}
