using Brevane.Engine.Animation;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>Shows what the run is for and how far it has come, and that a gate is lit, which may lie outside the picture.</summary>
internal sealed class DungeonMissionQuestsPresenter : SceneComponent
{
    private const string GateKey = "ui.label.gate";
    private const float SwellSeconds = .35f, Swell = .12f;

    [Inject] private readonly IDungeonMissionsProvider _missions = null!;
    [Inject] private readonly ILevelParametersSaveProvider _run = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly ILevelProgressProvider _floor = null!;

    private readonly SerialDisposable _progress = new();

    protected override void OnCreated()
    {
        _progress.AddTo(this);
        _signals.SubscribeRx<StartLevelSignal>(Present).AddTo(this);
        _floor.IsLevelCleared.Subscribe(_ => Present()).AddTo(this);
        _floor.IsGateLit.Subscribe(isLit =>
        {
            Present();
            if (isLit) CatchTheEye();
        }).AddTo(this);
    }

    private void Present()
    {
        var quest = _missions.CurrentMission?.QuestInfo;
        SceneObject.IsActive = quest?.CurrentGoal is not null;
        if (quest is null) return;
        Write(quest);
        _progress.Disposable = quest.UpdatedStream.Subscribe(_ =>
        {
            Write(quest);
            CatchTheEye();
        });
    }

    private void CatchTheEye() =>
        _tweens.Start(this, SwellSeconds, share => SceneObject.LocalScale = new(1 + Swell * MathF.Sin(share * MathF.PI)));

    private void Write(QuestInfo quest)
    {
        if (quest.CurrentGoal is not { } goal) return;
        var isTimeToGo = _floor.IsGateLit.CurrentValue && IsDoneHere(goal);
        SceneObject.Get<Piece>().Set("text", isTimeToGo ? GateKey : null).Set("value", isTimeToGo ? null : Tell(goal));
    }

    /// <summary>Rooms without a battle may still be shut when the gate lights up. Whatever else is wanted is done by then.</summary>
    private static bool IsDoneHere(GoalInfo goal) => goal.IsComplete || goal.Task is not OpenSegmentRoomsGoalParameters;

    private string Tell(GoalInfo goal)
    {
        var (done, all) = (goal.CurrentAmount, goal.TargetAmount);
        if (_missions.CurrentMission?.FloorsToClear is { } floors) (done, all) = (_run.CurrentLevelIndex + (_floor.IsLevelCleared.CurrentValue ? 1 : 0), floors);
        var description = goal.FillDescription(_texts.Get(goal.Id + ".description"), _texts);
        return $"{description} - <color=#F6E19C>{done} / {all}</color>";
    }
}
