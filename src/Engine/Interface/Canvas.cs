using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>The whole interface of a scene: lays out what is below it, draws it over the world and hands out the pointer.</summary>
public sealed class Canvas : Element
{
    /// <summary>Seconds between two steps. The interface moves in real time, also while the game stands still.</summary>
    public const float Step = 1 / 60f;

    private static readonly Vector2 Least = new(1280, 720);

    private readonly List<(PointerHold Hold, Control Control)> _held = [];

    [Inject] private readonly InputDevices _devices = null!;

    public Vector2 Size { get; private set; } = Least;

    /// <summary>Whether the button of the mouse that is held belongs to a control, so that the world must not react.</summary>
    public bool HoldsMouse { get; private set; }

    /// <summary>The layer of the interface that it is drawn on.</summary>
    public int Layer { get; set; } = 100;

    /// <summary>Units of the canvas in a pixel.</summary>
    private float Pixel { get; set; } = 1;

    /// <summary>How large the canvas is for a screen: never less than 1280 x 720, and as long or as high as the screen is.</summary>
    public static Vector2 SizeFor(Vector2 screen) => screen / MathF.Min(screen.X / Least.X, screen.Y / Least.Y);

    /// <summary>Whether a control, or something that blocks, lies under a point of the canvas.</summary>
    public bool Covers(Vector2 point) => Hit(point) is not null;

    public Vector2 ToCanvas(Vector2 pixel) => pixel * Pixel;

    protected override void Update()
    {
        var button = _devices.Mouse[MouseButton.Left];
        Follow(PointerHold.Mouse, _devices.Mouse.Position, button.WasPressed, !button.IsDown);
        for (var index = 0; index < _devices.Touch.Touches.Count; index++)
        {
            var touch = _devices.Touch.Touches[index];
            Follow(touch.Finger, touch.Position, touch.Phase == TouchPhase.Began, touch.Phase == TouchPhase.Ended);
        }
    }

    protected override void LateUpdate() => ArrangeAll();

    protected override void Draw(Stage stage)
    {
        Pixel = stage.Canvas.X / stage.Camera.Screen.X;
        if (stage.Canvas != Size)
        {
            Size = stage.Canvas;
            ArrangeAll();
        }
        stage.Interface.PlaceAt(Layer);
        Show(stage.Interface);
    }

    private void ArrangeAll() => Arrange(new(0, 0, Size.X, Size.Y), new(Vector2.Zero, Size, Vector2.One));

    private void Follow(int id, Vector2 pixel, bool isNew, bool isOver)
    {
        var place = ToCanvas(pixel);
        if (isNew) Press(new(id, place, place));
        var index = IndexOf(id);
        if (index < 0) return;
        var (hold, control) = _held[index];
        if (place != hold.Position)
        {
            _held[index] = (hold = hold with { Position = place }, control);
            control.OnDragged(hold);
        }
        if (!isOver) return;
        _held.RemoveAt(index);
        control.OnReleased(hold, Hit(place) == control.Element);
    }

    private int IndexOf(int id)
    {
        for (var index = 0; index < _held.Count; index++)
            if (_held[index].Hold.Id == id) return index;
        return -1;
    }

    private void Press(in PointerHold hold)
    {
        var element = Hit(hold.Position);
        if (hold.Id == PointerHold.Mouse) HoldsMouse = element is not null;
        if (element?.SceneObject.Find<Control>() is not { } control) return;
        _held.Add((hold, control));
        control.OnPressed(hold);
    }
}
