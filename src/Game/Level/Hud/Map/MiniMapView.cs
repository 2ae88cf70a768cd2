using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Hud;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;
using R3;

namespace Brevane.Tarnwick.MiniMaps;

/// <summary>A small map around the hero. A click or a key shows the whole floor until the next one.</summary>
internal sealed class MiniMapView : SceneComponent
{
    /// <summary>The element that tells its key, in the layout for mouse and keys.</summary>
    public const string KeySign = "mapKey";

    private const string Small = "Screens/30-hud-desktop/", Large = "Screens/33-minimap/";
    private const float SmallStep = 36, LargeStep = 88, Border = 6, Room = .84f, Icon = .7f, Face = .74f, WayWidth = .14f;

    /// <summary>What the sheet of the whole floor has around its outermost rooms, in rooms: the ways on from there, too.</summary>
    private const float Rim = .8f;

    /// <summary>How large that sheet may be, and where its upper right corner lies on a canvas of its size.</summary>
    private static readonly Vector2 LargestSheet = new(860, 500), SheetCorner = new(1265, 12);

    private static readonly Colour Way = Colour.Parse("#7A5230");

    [Inject] private readonly MiniMapController _map = null!;
    [Inject] private readonly ISpritesProvider _sprites = null!;
    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly InputDevices _devices = null!;
    [Inject] private readonly IMoveJoystickComponent _joystick = null!;
    [Inject] private readonly InterfaceSounds _sounds = null!;
    [Inject] private readonly AnalyticsLogger _records = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly IUserHeroesProvider _heroes = null!;

    private readonly Dictionary<string, Sprite?> _icons = [];
    private SceneObject _small = null!, _large = null!;
    private Sprite _current, _visited, _near;
    private HeroFace _face = null!;
    private InputAction _open = null!, _close = null!;

    /// <summary>Whether the whole floor is shown.</summary>
    public bool IsWhole => _large.IsActive;

    [PutInto(GameScenes.Level, Order = 1)]   // above the controls
    private static void Put(SceneObject scene)
    {
        var layer = scene.ScreenLayer().AddChild("Mini map");
        layer.Add<Element>().Fill();
        layer.Add<MiniMapView>();
    }

    protected override void OnCreated()
    {
        (_current, _visited, _near) = (_art.Sprite("ui/minimap-current"), _art.Sprite("ui/minimap-visited"), _art.Sprite("ui/minimap-near"));
        _face = new(_art, _heroes);
        _open = new InputAction(_devices).On(Key.M).On(PadButton.View);
        _close = new InputAction(_devices).On(Key.M, Key.Escape, Key.J, Key.K, Key.Space).On(PadButton.View).On(PadButton.Menu).On(PadButton.East)
            .On(PadButton.South).On(PadButton.RightTrigger).On(MouseButton.Left).On(MouseButton.Right);
        _small = AddFrame("Small", Small, PaintAroundHero);
        var sheet = _small.GetBelow<Panel>();
        _small.Add(new FadingPanel { Cover = sheet });
        var key = _small.Create(Small + KeySign);
        _devices.LastUsed.Subscribe(device => key.IsActive = device == DeviceKind.MouseAndKeys).AddTo(this);
        var button = sheet.SceneObject.Add<Button>();
        button.SceneObject.Name = "MiniMapButton";   // or a hint would find one of those that only show where it stands
        button.Clicked += () => Turn(isWhole: true);
        _joystick.IsDragRx.Subscribe(isWalking => button.IsEnabled = !isWalking).AddTo(this);   // whoever walks aims at what lies behind the map
        _large = AddFrame("Large", Large, PaintFloor);
        _large.Get<Element>().Blocks = true;   // the click that closes it shoots nobody
        _joystick.IsDragRx.Subscribe(isWalking => { if (isWalking) Close(); }).AddTo(this);
        _signals.SubscribeRx<EnterInRoomSignal>(_ => Close()).AddTo(this);   // a fight may begin there
        Expand(false);
    }

    protected override void Update()
    {
        _small.IsActive = _map.Current is not null && !_large.IsActive;
        if (_large.IsActive && (_close.WasPressed || _devices.Touch.WasPressed)) Close();
        else if (_small.IsActive && _open.WasPressed && Time.Delta > 0) Turn(isWhole: true);
    }

    private SceneObject AddFrame(string name, string screen, Action<QuadList, Frame> painting)
    {
        var frame = SceneObject.AddChild(name);
        frame.Add<Element>().Fill();
        if (screen == Large) frame.Create(screen + "_background");
        frame.Create(screen + "miniMap");
        frame.Create(screen + "CellsContainer").GetBelow<Artwork>().Painting = painting;
        return frame;
    }

    private void Close()
    {
        if (_large.IsActive) Turn(isWhole: false);
    }

    private void Turn(bool isWhole)
    {
        Expand(isWhole);
        if (isWhole) FitSheet();
        if (isWhole) _records.MapTap();
        _sounds.Play("ClickTab");
    }

    private void Expand(bool isWhole) => (_small.IsActive, _large.IsActive, _map.IsOpen) = (!isWhole, isWhole, isWhole);

    private void PaintAroundHero(QuadList quads, Frame frame)
    {
        if (_map.Current is { } current) DrawRooms(quads, frame, current.Place, SmallStep);
    }

    private void PaintFloor(QuadList quads, Frame frame)
    {
        var (low, high) = KnownPart();
        DrawRooms(quads, frame, (low + high) / 2, frame.Size.X / (high.X - low.X + 1 + 2 * Rim));
    }

    /// <summary>The sheet is as large as what is drawn on it.</summary>
    private void FitSheet()
    {
        var (low, high) = KnownPart();
        var rooms = high - low + new Vector2(1 + 2 * Rim);
        var size = rooms * MathF.Min(LargeStep, MathF.Min(LargestSheet.X / rooms.X, LargestSheet.Y / rooms.Y));
        foreach (var part in (ReadOnlySpan<Element>)[_large.FindChild("miniMap")!.GetBelow<Panel>(), _large.GetBelow<Artwork>()])
            part.Place = new(SheetCorner.X - size.X, SheetCorner.Y, size.X, size.Y);
    }

    /// <summary>The places of its outermost rooms.</summary>
    private (Vector2 Low, Vector2 High) KnownPart()
    {
        Vector2 low = _map.Current?.Place ?? default, high = low;
        foreach (var cell in _map.Cells)
            if (cell.IsKnown) (low, high) = (Vector2.Min(low, cell.Place), Vector2.Max(high, cell.Place));
        return (low, high);
    }

    /// <param name="centre">What lies in the middle.</param>
    /// <param name="step">From one room to the next.</param>
    private void DrawRooms(QuadList quads, in Frame frame, Vector2 centre, float step)
    {
        var place = frame.OnCanvas;
        step *= frame.Scale.X;
        var (sheet, alpha) = (place.Grow(-Border * frame.Scale.X), frame.Alpha);
        var paint = Paint.Plain.Fade(alpha);
        quads.PushClip(sheet);
        foreach (var cell in _map.Cells)
            if (cell.IsKnown)
                foreach (var next in cell.Neighbours) DrawWay(Middle(cell), (Middle(cell) + Middle(next)) / 2);
        foreach (var cell in _map.Cells)
        {
            var (middle, isHere) = (Middle(cell), cell == _map.Current);
            var walls = Rect.Around(middle, Room * step, Room * step);
            if (!cell.IsKnown || !sheet.Covers(walls)) continue;   // half a room looks like a fault of the map
            quads.Add(isHere ? _current : cell.IsVisited ? _visited : _near, walls, paint);
            if (isHere) _face.Draw(quads, middle, Face * step, alpha);
            else if (IconOf(cell) is { } icon) quads.Add(icon, icon.Within(Rect.Around(middle, Icon * step, Icon * step)), paint);
        }
        quads.PopClip();

        void DrawWay(Vector2 from, Vector2 to) => quads.Fill(Rect.Around((from + to) / 2, Length(to.X - from.X), Length(to.Y - from.Y)), Way.Fade(alpha));

        float Length(float distance) => MathF.Abs(distance) + WayWidth * step;

        Vector2 Middle(MiniMapCell cell) => place.Centre + (cell.Place - centre) * new Vector2(step, -step);
    }

    private Sprite? IconOf(MiniMapCell cell)
    {
        if (cell.Icon is not { } name) return null;
        if (!_icons.TryGetValue(name, out var icon)) _icons[name] = icon = _sprites.GetMiniMapSprite(name);
        return icon;
    }
}
