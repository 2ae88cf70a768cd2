/*
 * Swaps the label and the click action of one button together, through three public mode methods.
 * The click handler is attached once, when the component is created, and looks up the current
 * action at each press. Starting a mission and moving on carry their own actions, while the caller
 * supplies the one for claiming.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Enemies.Parties;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Hub;

/// <summary>The great button of the hub: into battle, or on with the story once an act is done and its rewards are taken.</summary>
internal sealed class StartSmMissionButton : SceneComponent
{
    private const string PlayTextKey = "ui.hub.play", ClaimRewardTextKey = "ui.story.mode.act.reward.claim",
        NextActTextKey = "ui.story.mode.act.next", ClickSoundEventName = "ClickStart";

    [Inject] private readonly IStoryModeService _storyMode = null!;
    [Inject] private readonly IStoryModeProgressProvider _progress = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly IEnemyPartySelectService _enemies = null!;
    [Inject] private readonly IEnemyPartySaveService _parties = null!;

    /// <summary>
    /// Empty rather than null, so that a press before a mode is set does nothing.
    /// </summary>
    private Action _onClick = () => { };

    public void StartMissionMode() => Set(PlayTextKey, _storyMode.StartMission);

    public void ClaimRewardsMode(Action onClick) => Set(ClaimRewardTextKey, onClick);

    public void MoveToNextActMode() => Set(NextActTextKey, MoveOn);

    protected override void OnCreated()
    {
        // The lambda reads the field at each press; subscribing the field's value would keep the
        // empty action for good.
        SceneObject.Get<Button>().Clicked += () => _onClick();
        SceneObject.Get<PlayClickSound>().ClickSoundEventName = ClickSoundEventName;
    }

    private void MoveOn()
    {
        // Both enemy services hear of the finished act before progress moves on, and the save is
        // asked for last, after all three changes.
        _parties.ActComplete();
        _enemies.ActComplete();
        _progress.MoveToNextAct();
        _signals.Fire(UpdateSaveSignal.Immediately);
    }

    private void Set(string text, Action onClick)
    {
        SceneObject.Get<Piece>().Set("text", text);
        _onClick = onClick;
    }
}
