using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Hud;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.MiniMaps;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using R3;

namespace Brevane.Tarnwick.Hints;

/// <summary>Shows one sentence for the device in use, and points at what it is about. While that is away, the hint waits, too.</summary>
internal sealed class TutorialHelpPresenter : SceneComponent
{
    private const float Top = 72, Bottom = 32, UnderFeet = 14, Margin = 8, AroundEnemy = 24, FadeSeconds = .25f;

    [Inject] private readonly HintBoard _board = null!;
    [Inject] private readonly InputDevices _devices = null!;
    [Inject] private readonly ICurrentInteractiveObjectContainer _interactions = null!;
    [Inject] private readonly IPopupSystem _popups = null!;
    [Inject] private readonly IHeroSafeModeProvider _safeMode = null!;
    [Inject] private readonly ISoundEffectPlayer _sounds = null!;

    private readonly List<Rect> _marked = [];

    private Element _sentence = null!, _keys = null!;
    private TutorialArrows _arrows = null!;
    private TutorialForegroundObjectsPresenter _foreground = null!;
    private Spotlight _dark = null!;
    private LevelTitlePopupPresenter _title = null!;
    private MiniMapView _map = null!;
    private AutoAttackAreaTutorialPositionService _places = null!;
    private Hint? _heard;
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
        (_sentence, _arrows, _keys) = (Make("Pieces/lesson"), new(SceneObject), Make("Pieces/walkKeys"));
        _foreground = _sentence.SceneObject.AddView<TutorialForegroundObjectsPresenter>();
        _board.Shown.Subscribe(_ => Present()).AddTo(this);
        _devices.LastUsed.Subscribe(_ => Present()).AddTo(this);
    }

    protected override void OnStarted() => (_title, _map) = (Scene.Get<LevelTitlePopupPresenter>(), Scene.Get<MiniMapView>());

    protected override void LateUpdate()
    {
        if (_board.Shown.Value is not { } hint) return;
        var canvas = SceneObject.GetAbove<Canvas>().Size;
        var place = PlaceOf(hint);
        var isThere = (place is not null || hint.Place is null or HintBoard.Feet or HintBoard.Reach) && !ReadsSomethingElse() && !IsForLater(hint);
        _age = isThere ? _age + Canvas.Step : 0;
        if (isThere && !ReferenceEquals(hint, _heard)) Sound(hint);
        _sentence.Alpha = _keys.Alpha = MathF.Min(1, _age / FadeSeconds);
        PutAt(_sentence, new(canvas.X / 2, hint.IsLow ? canvas.Y - _sentence.Place.Height - Bottom : Top));
        PutAt(_keys, _places.Feet + new Vector2(0, UnderFeet));
        Darken(place);
        _marked.Clear();
        if (isThere && place is { } marked) _marked.Add(marked);
        _arrows.Present(_marked, hint.Arrows, _age);
    }

    private void Present()
    {
        var hint = _board.Shown.Value;
        _age = 0;
        _sentence.SceneObject.IsActive = hint is not null;
        _dark.SceneObject.IsActive = false;
        _arrows.Present([], [], 0);
        _sentence.Alpha = _keys.Alpha = 0;   // until they have their place
        _keys.SceneObject.IsActive = hint?.Place == HintBoard.Feet && _devices.LastUsed.Value == DeviceKind.MouseAndKeys;
        if (hint is null) return;
        _sentence.SceneObject.Get<Piece>().Set("text", $"{hint.Text}.{_devices.LastUsed.Value}").Set("steps", hint.Steps);
        _foreground.PresentAdditionalInformation(hint.Pictures);
    }

    /// <summary>In a fight nobody looks up by himself.</summary>
    private void Sound(Hint hint)
    {
        _heard = hint;
        _sounds.PlayEvent("PopupOpen");
    }

    /// <summary>Whether there is a title, the map, a sign or a window to look at. One thing at a time.</summary>
    private bool ReadsSomethingElse() => _title.IsShown || _map.IsWhole ||
        _interactions.CurrentRx.CurrentValue is { Verb: null } || _popups.IsWindowOpen;

    /// <summary>In a fight a click shoots, and nobody reads what an artifact does.</summary>
    private bool IsForLater(Hint hint) => hint.Place == HintBoard.Artifacts && !_safeMode.SafeMode.CurrentValue;

    /// <summary>A fight that stands still for a hint looks like it. What to press stays light, and whom that strikes.</summary>
    private void Darken(Rect? place)
    {
        _dark.SceneObject.IsActive = _board.IsPausing;
        _dark.Spread = 1 - MathF.Min(1, _age / FadeSeconds);
        _dark.Holes.Clear();
        if (place is not { } button) return;
        var sign = _devices.LastUsed.Value == DeviceKind.Touch ? 0 : Margin;   // hangs over the lower edge
        var light = Rect.Between(button.X - Margin, button.Y - Margin, button.Right + Margin, button.Bottom + Margin + sign);
        _dark.Holes.Add(light);
        if (_places.Target?.Grow(AroundEnemy) is { } target && target.Cut(light) is not { Width: > 0, Height: > 0 }) _dark.Holes.Add(target);
    }

    /// <summary>A button may be away for a while: another one takes its place beside a thing that can be used.</summary>
    private Rect? PlaceOf(Hint hint) =>
        hint.Place is null or HintBoard.Feet ? null : hint.Place == HintBoard.Reach ? _places.Reach
        : Scene.Root.ScreenLayer().FindChild(hint.Place) is { IsActiveInScene: true } button ? button.Get<Element>().Frame.OnCanvas : null;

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
