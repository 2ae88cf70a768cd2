/*
 * Puts the sentence, the walking keys and a bobbing arrow on the screen for the hint that
 * HintBoard holds. Present runs whenever the hint or the device last used changes, and sets the
 * text and which pieces are active. LateUpdate fades and places them while there is a hint. The
 * hero's feet come from Draw, where the stage can turn his place into canvas units, so LateUpdate
 * works with the place of the last drawing. _age drives both the fade and the arrow and starts
 * again with each Present.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;
using R3;

namespace Brevane.Tarnwick.Hints;

/// <summary>Shows one sentence for the device in use, and where on the screen it is about.</summary>
internal sealed class HintView : SceneComponent
{
    private const float Top = 72, UnderFeet = 14, OverButton = 6, FadeSeconds = .25f, Swing = 12, SwingSeconds = .5f;

    [Inject] private readonly HintBoard _board = null!;
    [Inject] private readonly InputDevices _devices = null!;
    [Inject] private readonly ICharactersContainer _characters = null!;

    private Element _sentence = null!, _arrow = null!, _keys = null!;
    private Vector2 _feet;
    private float _age;

    [PutInto(GameScenes.Level, Order = 1)]   // above the controls
    private static void Put(SceneObject scene)
    {
        var layer = scene.ScreenLayer().AddChild("Hints");
        layer.Add<Element>().Fill();
        layer.Add<HintView>();
    }

    protected override void OnCreated()
    {
        (_sentence, _arrow, _keys) = (Make("Pieces/lesson"), Make("Pieces/lessonArrow"), Make("Pieces/walkKeys"));
        // Both subscriptions may call Present at once, so the three pieces have to be made before
        // them.
        _board.Shown.Subscribe(_ => Present()).AddTo(this);
        _devices.LastUsed.Subscribe(_ => Present()).AddTo(this);
    }

    protected override void LateUpdate()
    {
        if (_board.Shown.Value is not { } hint) return;
        _age += Time.Delta;
        _sentence.Alpha = _keys.Alpha = MathF.Min(1, _age / FadeSeconds);
        // Asked anew each frame, so the sentence stays in the middle when the canvas changes its
        // size.
        var canvas = SceneObject.GetAbove<Canvas>().Size;
        PutAt(_sentence, new(canvas.X / 2, Top));
        PutAt(_keys, _feet + new Vector2(0, UnderFeet));
        PointAt(hint.Button is null ? null : Scene.Root.ScreenLayer().FindChild(hint.Button));
    }

    protected override void Draw(Stage stage)
    {
        // Without a hero the last place is kept.
        if (_characters.HeroRx.CurrentValue is { } hero) _feet = stage.ToCanvas(hero.SceneObject.Position);
    }

    private void Present()
    {
        var hint = _board.Shown.Value;
        // A change of device brings another text, so that fades in from the start as well.
        _age = 0;
        _sentence.SceneObject.IsActive = hint is not null;
        // Off until LateUpdate has found a button and a place beside it, or the arrow could show
        // for a moment where it pointed last.
        _arrow.SceneObject.IsActive = false;
        _keys.SceneObject.IsActive = hint is { HasWalkKeys: true } && _devices.LastUsed.Value == DeviceKind.MouseAndKeys;
        // The device ends the key: for the first step of a lesson it closes with
        // .1.text.MouseAndKeys when mouse and keys were used last.
        if (hint is not null) _sentence.SceneObject.Get<Piece>().Set("text", $"{hint.Text}.{_devices.LastUsed.Value}");
    }

    /// <summary>The button may be away for a while: another one takes its place beside a thing that can be used.</summary>
    private void PointAt(SceneObject? button)
    {
        // Checked each frame, so the arrow goes and comes back together with the button.
        _arrow.SceneObject.IsActive = button is { IsActive: true };
        if (button is not { IsActive: true }) return;
        var place = button.Get<Element>().Frame.OnCanvas;
        // Runs between 0 and 12, one round a second: at an age of .25 the arrow is 12 higher, at
        // .75 it is back at its lowest.
        var lift = Swing * (.5f + .5f * MathF.Sin(_age / SwingSeconds * MathF.PI));
        PutAt(_arrow, new(place.Centre.X, place.Y - _arrow.Place.Height - OverButton - lift));
    }

    private Element Make(string piece)
    {
        var made = SceneObject.Create(piece);
        // Hidden until Present decides, so no empty piece is seen before the first hint.
        made.IsActive = false;
        return made.Get<Element>();
    }

    /// <summary>By the middle of its upper edge.</summary>
    private static void PutAt(Element element, Vector2 place) =>
        (element.Place, element.Anchor) = (element.Place with { X = place.X - element.Place.Width / 2, Y = place.Y }, default);
}
