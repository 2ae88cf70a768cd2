/*
 * Gives one button two uses. Whoever owns the hub's state picks the mode, and Set then changes the
 * label and the action together, so the two cannot drift apart.
 */
using Brevane.Engine.Composition;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Progress;

namespace Brevane.Tarnwick.Hub;

/// <summary>The great button of the hub: into battle, or on with the story once an act is done.</summary>
internal sealed class StartSmMissionButton : SceneComponent
{
    private const string PlayTextKey = "ui.hub.play", NextActTextKey = "ui.story.mode.act.next";

    [Inject] private readonly IStoryModeService _storyMode = null!;
    [Inject] private readonly IStoryModeProgressProvider _progress = null!;

    /// <summary>
    /// Does nothing until a mode is picked, so an early click has no effect.
    /// </summary>
    private Action _onClick = () => { };

    public void StartMissionMode() => Set(PlayTextKey, _storyMode.StartMission);

    public void MoveToNextActMode() => Set(NextActTextKey, _progress.MoveToNextAct);

    /// <summary>
    /// Reads the field at the click; subscribing its value would tie the button to the empty
    /// action.
    /// </summary>
    protected override void OnCreated() => SceneObject.Get<Button>().Clicked += () => _onClick();

    private void Set(string text, Action onClick)
    {
        SceneObject.Get<Piece>().Set("text", text);
        _onClick = onClick;
    }
}
