using Brevane.Engine.Input;
using Brevane.Tarnwick.MiniMaps;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>Pauses the run by Esc or by the menu button of a pad, and when the player turns to another window or loses the pad.</summary>
internal sealed class PauseKeys : SceneComponent
{
    [Inject] private readonly IPausePopupPresenter _pausePopup = null!;
    [Inject] private readonly PauseButtonPresenter _presenter = null!;
    [Inject] private readonly IPopupSystem _popups = null!;
    [Inject] private readonly MiniMapController _map = null!;
    [Inject] private readonly InputDevices _devices = null!;

    private bool _isCovered, _hadPad;

    protected override void Update()
    {
        var hasLostPad = _hadPad && !_devices.Pad.IsConnected && _devices.LastUsed.Value == DeviceKind.Pad;   // it may have run out of power
        _hadPad = _devices.Pad.IsConnected;
        // A popup or map that is open, or was until this press, takes these keys for itself.
        var wasCovered = _isCovered;
        _isCovered = _map.IsOpen || _popups.GetLastWindow() is not null;
        if (!_presenter.HasRun) return;
        if ((_devices.AreAway || hasLostPad) && _popups.GetLastWindow() is null) _pausePopup.Show();
        if (wasCovered || _isCovered) return;
        if (_devices.Keyboard.WasPressed(Key.Escape) || _devices.Pad[PadButton.Menu].WasPressed) _pausePopup.Show();
    }

    [PutInto(GameScenes.Level)]
    private static void Put(SceneObject scene) => scene.AddChild("PauseKeys").Add<PauseKeys>();
}
