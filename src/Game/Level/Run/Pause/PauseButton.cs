/*
 * Opens the pause popup on a click, and shows or hides the button as its presenter decides.
 */
using Brevane.Engine.Interface;
using R3;

namespace Brevane.Tarnwick.Runs;

internal sealed class PauseButton : SceneComponent
{
    [Inject] private readonly IPausePopupPresenter _pausePopup = null!;
    [Inject] private readonly PauseButtonPresenter _presenter = null!;

    protected override void OnCreated()
    {
        SceneObject.Get<Button>().Clicked += _pausePopup.Show;
        // Hiding is done by a scale of 0, so the object itself stays active.
        _presenter.IsShownRx.Subscribe(isShown => SceneObject.LocalScale = new(isShown ? 1 : 0)).AddTo(this);
    }
}
