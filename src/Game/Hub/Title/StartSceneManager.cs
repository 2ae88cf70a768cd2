/*
 * Runs the title screen, from the pulsing play text to the change to the hub. Update looks for a
 * press in each frame and, on the first that counts, covers the screen and loads the hub. An open
 * popup holds this back. When QuitService names an obstacle, OnStarted shows it in a popup that
 * ends the program on closing, so the player does not get past the title.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Audio;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Start;

/// <summary>The title: any press leads into the game.</summary>
internal sealed class StartSceneManager : SceneComponent
{
    private const float AnimationDuration = 1.5f, ScaleOffset = .5f, StartAlpha = .3f;

    [Required] private readonly Label _playText = null!;
    [Required] private readonly Label _version = null!;

    [Inject] private readonly InputDevices _devices = null!;
    [Inject] private readonly ISceneService _scenes = null!;
    [Inject] private readonly ILoadScreen _loadScreen = null!;
    [Inject] private readonly ISoundPlayer _sounds = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly ApplicationInfo _application = null!;
    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly IPopupSystem _popups = null!;
    [Inject] private readonly WayOut _wayOut = null!;
    [Inject] private readonly QuitService _program = null!;
    [Inject] private readonly ICommunityButtonsChecker _communityButtons = null!;

    private Canvas _canvas = null!;
    /// <summary>
    /// Set at the first press that counts and not reset, so the hub is loaded only once.
    /// </summary>
    private bool _isTapped;

    protected override void OnCreated()
    {
        _canvas = SceneObject.GetAbove<Canvas>();
        _version.Write(_texts.Get("ui.build.version") + _application.VersionText);
        if (_communityButtons.CanShowAll()) Pulse();   // or the buttons that these readers may have beside it would draw the eye
    }

    protected override void OnStarted()
    {
        _wayOut.TellWhy();
        if (_program.Obstacle is { } obstacle) Refuse(obstacle);
    }

    protected override void Update()
    {
        // The popup is checked before the input, so a press meant for it does not start the game
        // as well.
        if (_isTapped || _popups.GetLastPopup() is not null || !IsTapped()) return;
        _isTapped = true;
        _sounds.Play("ClickStart");
        // The load is passed as a callback, which leaves it to the load screen when to begin.
        _loadScreen.Cover(() => _scenes.LoadScene(SceneEnum.Hub));
    }

    [PutInto(GameScenes.Start)]
    private static void Put(SceneObject scene) => scene.ScreenLayer().Create("Screens/Start");

    [Template("Screens/Start")]
    private static void Build(SceneObject screen)
    {
        screen.BuildAs("Screens/01-title").AddView<StartSceneManager>();
        screen.AddView<CommunityButtons>();
    }

    /// <summary>Keys that the window itself takes do not count, nor does a press on a button.</summary>
    private bool IsTapped()
    {
        // A left click decides at once: over a control it returns false, and touches, keys and pad
        // are not looked at in that frame. A touch that has just begun does the same for what
        // follows it.
        if (_devices.Mouse[MouseButton.Left].WasPressed) return !_canvas.Covers(_canvas.ToCanvas(_devices.Mouse.Position));
        foreach (var touch in _devices.Touch.Touches)
            if (touch.Phase == TouchPhase.Began) return !_canvas.Covers(_canvas.ToCanvas(touch.Position));
        // Relies on the order of the enum: LeftShift and the keys after it are left out, while the
        // pad's loop below includes Menu.
        for (var key = Key.A; key < Key.LeftShift; key++)
            if (_devices.Keyboard.WasPressed(key)) return true;
        for (var button = PadButton.South; button <= PadButton.Menu; button++)
            if (_devices.Pad[button].WasPressed) return true;
        return false;
    }

    private void Refuse(string obstacle)
    {
        // Quitting hangs on the closing of the popup, so the green button only has to close it.
        var popup = new SimplePopupConfig { OnCloseCallback = _program.Quit };
        // The obstacle may be a text key or a finished sentence; it is translated only if the key
        // is known.
        popup.AddWhiteText(obstacle, fontSize: 32, isLocalizable: _texts.ContainsKey(obstacle)).AddIndent(50)
            .AddGreenButton("ui.label.quit", () => _popups.Close(popup));
        _popups.ForceShow(popup);
    }

    /// <summary>
    /// Grows for 1.5 seconds, shrinks for as long, then starts itself again.
    /// </summary>
    private void Pulse() => _tweens.Start(_playText).Then(AnimationDuration, Show).Then(AnimationDuration, share => Show(1 - share)).OnEnd(Pulse);

    /// <summary>
    /// A share of 0 gives scale 1 and alpha 0.3, a half 1.25 and 0.65, and 1 gives 1.5 and full
    /// alpha.
    /// </summary>
    private void Show(float share)
    {
        _playText.SceneObject.LocalScale = new(1 + ScaleOffset * share);
        _playText.Alpha = StartAlpha + (1 - StartAlpha) * share;
    }
}
