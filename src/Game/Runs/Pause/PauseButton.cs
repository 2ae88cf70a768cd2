using Brevane.Engine.Composition;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Installers;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>Pauses the run, by a press on it or by Esc.</summary>
internal sealed class PauseButton : SceneComponent
{
    [Inject] private readonly IPausePopupPresenter _pausePopup = null!;
    [Inject] private readonly IPopupSystem _popups = null!;
    [Inject] private readonly InputDevices _devices = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly IStatisticProvider _statistics = null!;

    private bool _isRunning, _hasPopup;

    protected override void OnCreated()
    {
        SceneObject.Get<Button>().Clicked += _pausePopup.Show;
        SceneObject.LocalScale = default;
        _signals.SubscribeRx<StartSegmentSignal>(Appear).AddTo(this);
    }

    protected override void Update()
    {
        // A popup that is open, or was until this press, takes these keys for itself.
        var hadPopup = _hasPopup;
        _hasPopup = _popups.GetLastPopup() is not null;
        if (!_isRunning || hadPopup || _hasPopup) return;
        if (_devices.Keyboard.WasPressed(Key.Escape) || _devices.Pad[PadButton.Menu].WasPressed) _pausePopup.Show();
    }

    [PutInto(GameScenes.Level)]
    private static void Put(SceneObject scene) => scene.ScreenLayer().Create("Screens/Pause");

    [Template("Screens/Pause")]
    private static void Build(SceneObject button) =>
        button.BuildAs("Screens/30-hud-desktop/PauseButton").FindChild("PauseButton")!.Add<PauseButton>();

    private void Appear()
    {
        _isRunning = true;
        // The first run is to be seen without controls that are not needed yet. The key works all the same.
        if (!_statistics.IsFirstTutorSegment) SceneObject.LocalScale = new(1);
    }
}
