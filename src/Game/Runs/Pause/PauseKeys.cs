using Brevane.Engine.Composition;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Installers;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>Pauses the run by Esc or by the menu button of a pad.</summary>
internal sealed class PauseKeys : SceneComponent
{
    [Inject] private readonly IPausePopupPresenter _pausePopup = null!;
    [Inject] private readonly PauseButtonPresenter _presenter = null!;
    [Inject] private readonly IPopupSystem _popups = null!;
    [Inject] private readonly InputDevices _devices = null!;

    private bool _hasPopup;

    protected override void Update()
    {
        // A popup that is open, or was until this press, takes these keys for itself.
        var hadPopup = _hasPopup;
        _hasPopup = _popups.GetLastPopup() is not null;
        if (hadPopup || _hasPopup || !_presenter.HasRun) return;
        if (_devices.Keyboard.WasPressed(Key.Escape) || _devices.Pad[PadButton.Menu].WasPressed) _pausePopup.Show();
    }

    [PutInto(GameScenes.Level)]
    private static void Put(SceneObject scene) => scene.AddChild("PauseKeys").Add<PauseKeys>();
}
