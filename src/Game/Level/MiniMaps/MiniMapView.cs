/*
 * Draws the map of the floor in two frames, a small one centred on the hero's room and a large one
 * fitted to all known rooms, of which at most one is active. Update reads keys and touches and
 * chooses the frame, while the artwork of each calls back into a painting method that takes the
 * cells from the controller. Walking, entering a room or nearly any press closes the large one.
 * Everything that opens or closes it during play goes through Turn, which adds the sound.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;
using R3;

namespace Brevane.Tarnwick.MiniMaps;

/// <summary>A small map around the hero. A click or a key shows the whole floor until the next one.</summary>
internal sealed class MiniMapView : SceneComponent
{
    private const string Small = "Screens/30-hud-desktop/", Large = "Screens/33-minimap/";
    /// <summary>
    /// Room, Icon and Joint are parts of a step. Rooms of .88 leave a gap of .12 between them,
    /// which a joint of .2 bridges, reaching .04 into either side.
    /// </summary>
    private const float SmallStep = 31, LargeStep = 88, Border = 6, Room = .88f, Icon = .75f, Joint = .2f;

    private static readonly Colour JointColour = Colour.Parse("#675A9A");

    [Inject] private readonly MiniMapController _map = null!;
    [Inject] private readonly ISpritesProvider _sprites = null!;
    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly InputDevices _devices = null!;
    [Inject] private readonly IMoveJoystickComponent _joystick = null!;
    [Inject] private readonly InterfaceSounds _sounds = null!;
    [Inject] private readonly AnalyticsLogger _records = null!;
    [Inject] private readonly SignalBus _signals = null!;

    private readonly Dictionary<string, Sprite?> _icons = [];
    private SceneObject _small = null!, _large = null!;
    private Sprite _current, _visited, _near;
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
        _open = new InputAction(_devices).On(Key.M).On(PadButton.View);
        _close = new InputAction(_devices).On(Key.M, Key.Escape, Key.J, Key.K, Key.Space).On(PadButton.View).On(PadButton.Menu).On(PadButton.East)
            .On(PadButton.South).On(PadButton.RightTrigger).On(MouseButton.Left).On(MouseButton.Right);
        _small = AddFrame("Small", Small, PaintAroundHero);
        var button = _small.GetBelow<Panel>().SceneObject.Add<Button>();
        button.SceneObject.Name = "MiniMapButton";   // or a hint would find one of those that only show where it stands
        button.Clicked += () => Turn(isWhole: true);
        _joystick.IsDragRx.Subscribe(isWalking => button.IsEnabled = !isWalking).AddTo(this);   // whoever walks aims at what lies behind the map
        _large = AddFrame("Large", Large, PaintFloor);
        _large.Get<Element>().Blocks = true;   // the click that closes it shoots nobody
        _joystick.IsDragRx.Subscribe(isWalking => { if (isWalking) Close(); }).AddTo(this);
        _signals.SubscribeRx<EnterInRoomSignal>(_ => Close()).AddTo(this);   // a fight may begin there
        // Not Turn, since the first state should neither sound nor be recorded.
        Expand(false);
    }

    protected override void Update()
    {
        // No map before there is a current room, and never both frames at once.
        _small.IsActive = _map.Current is not null && !_large.IsActive;
        // M and the pad's View button both open and close. Closing is tested first and opening
        // only otherwise, so one press does not do both in a frame. Opening by key also needs
        // running time.
        if (_large.IsActive && (_close.WasPressed || IsTouched())) Close();
        else if (_small.IsActive && _open.WasPressed && Time.Delta > 0) Turn(isWhole: true);
    }

    private SceneObject AddFrame(string name, string screen, Action<QuadList, Frame> painting)
    {
        var frame = SceneObject.AddChild(name);
        frame.Add<Element>().Fill();
        // Only the large map gets a background of its own; the rest of the frame is built alike
        // for both.
        if (screen == Large) frame.Create(screen + "_background");
        frame.Create(screen + "miniMap");
        frame.Create(screen + "CellsContainer").GetBelow<Artwork>().Painting = painting;
        return frame;
    }

    private void Close()
    {
        // Walking and entering rooms call this with the small map showing too; without the test
        // each time would play the click.
        if (_large.IsActive) Turn(isWhole: false);
    }

    private void Turn(bool isWhole)
    {
        Expand(isWhole);
        // Only opening is recorded, whereas the sound comes both ways.
        if (isWhole) _records.MapTap();
        _sounds.Play("ClickTab");
    }

    /// <summary>
    /// The controller is told as well, so the frames and its IsOpen must change together, here.
    /// </summary>
    private void Expand(bool isWhole) => (_small.IsActive, _large.IsActive, _map.IsOpen) = (!isWhole, isWhole, isWhole);

    private bool IsTouched()
    {
        foreach (var touch in _devices.Touch.Touches)
            if (touch.Phase == TouchPhase.Began) return true;
        return false;
    }

    private void PaintAroundHero(QuadList quads, Frame frame)
    {
        // Draws all known rooms around the current one; the clip in DrawRooms cuts off what lies
        // outside the frame.
        if (_map.Current is { } current) DrawRooms(quads, frame, current.Place, SmallStep);
    }

    private void PaintFloor(QuadList quads, Frame frame)
    {
        if (_map.Current is not { } current) return;
        // Starting from the current room gives valid bounds even if no other cell is known.
        Vector2 low = current.Place, high = low;
        foreach (var cell in _map.Cells)
            if (cell.IsKnown) (low, high) = (Vector2.Min(low, cell.Place), Vector2.Max(high, cell.Place));
        var rooms = high - low + new Vector2(1 + Joint);   // with the ways on from the outermost ones
        // Shrinks the step until the longer side fits the frame's width, but never enlarges it
        // beyond 88. With a width of 500 and places 8 apart, rooms is 9.2 and the step (500 - 24)
        // / 9.2, about 52; with places 4 apart it would be 92 and is held at 88.
        DrawRooms(quads, frame, (low + high) / 2, MathF.Min(LargeStep, (frame.Size.X - 4 * Border) / MathF.Max(rooms.X, rooms.Y)));
    }

    /// <param name="centre">What lies in the middle.</param>
    /// <param name="step">From one room to the next.</param>
    private void DrawRooms(QuadList quads, in Frame frame, Vector2 centre, float step)
    {
        var place = frame.OnCanvas;
        // The step comes in units of the interface, while everything below is placed on the
        // canvas.
        step *= frame.Scale.X;
        quads.PushClip(place.Grow(-Border * frame.Scale.X));
        foreach (var cell in _map.Cells)
        {
            if (!cell.IsKnown) continue;
            var middle = Middle(cell);
            // The current room is tested first, since it may count as visited too.
            quads.Add(cell == _map.Current ? _current : cell.IsVisited ? _visited : _near, Rect.Around(middle, Room * step, Room * step), Paint.Plain);
            if (IconOf(cell) is { } icon) quads.Add(icon, icon.Within(Rect.Around(middle, Icon * step, Icon * step)), Paint.Plain);
        }
        // A second pass, so that joints lie over all the rooms. The neighbour need not be known:
        // its joint then shows that a way leads on.
        foreach (var cell in _map.Cells)
            if (cell.IsKnown)
                foreach (var next in cell.Neighbours) quads.Fill(Rect.Around((Middle(cell) + Middle(next)) / 2, Joint * step, Joint * step), JointColour);
        quads.PopClip();

        // Y is turned over, so that a room with a greater Y is drawn at a smaller Y of the canvas.
        Vector2 Middle(MiniMapCell cell) => place.Centre + (cell.Place - centre) * new Vector2(step, -step);
    }

    private Sprite? IconOf(MiniMapCell cell)
    {
        if (cell.Icon is not { } name) return null;
        // A missing picture is remembered as null too, so each name is looked up only once, not at
        // every painting.
        if (!_icons.TryGetValue(name, out var icon)) _icons[name] = icon = _sprites.GetMiniMapSprite(name);
        return icon;
    }
}
