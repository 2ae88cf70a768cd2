using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;
using R3;

namespace Brevane.Tarnwick.Hints;

/// <summary>Shows one sentence for the device in use, and points at what it is about. While that is away, the hint waits, too.</summary>
internal sealed class TutorialHelpPresenter : SceneComponent
{
    private const float Top = 72, Bottom = 32, UnderFeet = 14, Gap = 6, Margin = 8, FadeSeconds = .25f, Swing = 12, SwingSeconds = .5f;

    private enum Side { Above, Below, Left }

    [Inject] private readonly HintBoard _board = null!;
    [Inject] private readonly InputDevices _devices = null!;

    private Element _sentence = null!, _arrow = null!, _keys = null!;
    private TutorialForegroundObjectsPresenter _foreground = null!;
    private Spotlight _dark = null!;
    private AutoAttackAreaTutorialPositionService _places = null!;
    private float _age;

    [PutInto(GameScenes.Level, Order = 1)]   // above the controls
    private static void Put(SceneObject scene)
    {
        var layer = scene.ScreenLayer().AddChild("Hints");
        layer.Add<Element>().Fill();
        layer.Add<AutoAttackAreaTutorialPositionService>();
        layer.Add<TutorialHelpPresenter>();
        layer.Add<ManualAttackTutorObserver>();
    }

    protected override void OnCreated()
    {
        _places = SceneObject.Get<AutoAttackAreaTutorialPositionService>();
        var dark = SceneObject.Create("Pieces/lessonDark");
        dark.Get<Element>().Fill();
        _dark = dark.GetBelow<Spotlight>();
        _dark.IsOpen = true;
        (_sentence, _arrow, _keys) = (Make("Pieces/lesson"), Make("Pieces/lessonArrow"), Make("Pieces/walkKeys"));
        _foreground = _sentence.SceneObject.AddView<TutorialForegroundObjectsPresenter>();
        _board.Shown.Subscribe(_ => Present()).AddTo(this);
        _devices.LastUsed.Subscribe(_ => Present()).AddTo(this);
    }

    protected override void LateUpdate()
    {
        if (_board.Shown.Value is not { } hint) return;
        var canvas = SceneObject.GetAbove<Canvas>().Size;
        var place = PlaceOf(hint);
        var isThere = place is not null || hint.Place is null or HintBoard.Feet or HintBoard.Reach;
        _age = isThere ? _age + Canvas.Step : 0;
        _sentence.Alpha = _keys.Alpha = MathF.Min(1, _age / FadeSeconds);
        PutAt(_sentence, new(canvas.X / 2, hint.IsLow ? canvas.Y - _sentence.Place.Height - Bottom : Top));
        PutAt(_keys, _places.Feet + new Vector2(0, UnderFeet));
        _arrow.SceneObject.IsActive = place is not null;
        Darken(place);
        if (place is { } marked) PointAt(marked, marked.Centre.Y > canvas.Y / 4 ? Side.Above : marked.Centre.X > canvas.X / 2 ? Side.Left : Side.Below);
    }

    private void Present()
    {
        var hint = _board.Shown.Value;
        _age = 0;
        _sentence.SceneObject.IsActive = hint is not null;
        _arrow.SceneObject.IsActive = _dark.SceneObject.IsActive = false;
        _keys.SceneObject.IsActive = hint?.Place == HintBoard.Feet && _devices.LastUsed.Value == DeviceKind.MouseAndKeys;
        if (hint is null) return;
        _sentence.SceneObject.Get<Piece>().Set("text", $"{hint.Text}.{_devices.LastUsed.Value}").Set("steps", hint.Steps);
        _foreground.PresentAdditionalInformation(hint.Pictures);
    }

    /// <summary>A fight that stands still for a hint looks like it.</summary>
    private void Darken(Rect? place)
    {
        _dark.SceneObject.IsActive = _board.IsPausing;
        _dark.Spread = 1 - MathF.Min(1, _age / FadeSeconds);
        _dark.Holes.Clear();
        if (place is not { } button) return;
        var sign = _devices.LastUsed.Value == DeviceKind.Touch ? 0 : Margin;   // hangs over the lower edge
        _dark.Holes.Add(Rect.Between(button.X - Margin, button.Y - Margin, button.Right + Margin, button.Bottom + Margin + sign));
    }

    /// <summary>A button may be away for a while: another one takes its place beside a thing that can be used.</summary>
    private Rect? PlaceOf(Hint hint) =>
        hint.Place is null or HintBoard.Feet ? null : hint.Place == HintBoard.Reach ? _places.Reach
        : Scene.Root.ScreenLayer().FindChild(hint.Place) is { IsActiveInScene: true } button ? button.Get<Element>().Frame.OnCanvas : null;

    private void PointAt(Rect place, Side from)
    {
        var (size, away) = (_arrow.Place.Height, Gap + Swing * (.5f + .5f * MathF.Sin(_age / SwingSeconds * MathF.PI)));
        var (turn, at) = from switch
        {
            Side.Above => (90, new(place.Centre.X, place.Y - size - away)),
            Side.Below => (-90, new(place.Centre.X, place.Bottom + away)),
            _ => (0, new Vector2(place.X - size / 2 - away, place.Centre.Y - size / 2)),
        };
        _arrow.SceneObject.Get<Piece>().Set("turn", turn);
        PutAt(_arrow, at);
    }

    private Element Make(string piece)
    {
        var made = SceneObject.Create(piece);
        made.IsActive = false;
        return made.Get<Element>();
    }

    /// <summary>By the middle of its upper edge.</summary>
    private static void PutAt(Element element, Vector2 place) =>
        (element.Place, element.Anchor) = (element.Place with { X = place.X - element.Place.Width / 2, Y = place.Y }, default);
}
