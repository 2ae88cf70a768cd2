using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;

namespace Brevane.Engine.Interface;

/// <summary>The whole interface of a scene: lays out what is below it, draws it over the world and hands out the pointer.</summary>
public sealed class Canvas : Element
{
    /// <summary>Seconds between two steps. The interface moves in real time, also while the game stands still.</summary>
    public const float Step = 1 / 60f;

    private static readonly Vector2 Least = new(1280, 720);

    private PointerHands _hands = null!;
    private Focus _focus = null!;

    public Vector2 Size { get; private set; } = Least;

    /// <summary>Whether the button of the mouse that is held belongs to a control, so that the world must not react.</summary>
    public bool HoldsMouse => _hands.HoldsMouse;

    /// <summary>What a key would press now.</summary>
    public Control? Chosen => _focus.Chosen;

    /// <summary>What is open above the screens, the newest last. Keys and pads choose only within the uppermost.</summary>
    public List<Element> Windows { get; } = [];

    /// <summary>Whether keys and pads choose among its controls while no window is open.</summary>
    public bool IsWindow { get; set; }

    /// <summary>Whether something hides all of it for a while. Then no key reaches what is behind.</summary>
    public bool IsHidden { get; set; }

    /// <summary>Whether the player chooses by keys or a pad now.</summary>
    public bool IsFocusShown => _focus.IsShown;

    /// <summary>Lets keys and pads go on from a control, when the one that they have pressed is about to vanish.</summary>
    public void MoveFocus(Control control) => _focus.GoTo(control);

    /// <summary>Whether a press now would reach the uppermost window without having been meant for it.</summary>
    public bool IsHasty => TopWindow()?.SceneObject.Find<Caution>() is { LetsPress: false };

    /// <summary>What keeps the player to some places, for as long as it can be seen.</summary>
    public Spotlight? Spotlight { get => field is { IsDestroyed: false, SceneObject.IsActiveInScene: true } ? field : null; set; }

    /// <summary>The layer of the interface that it is drawn on.</summary>
    public int Layer { get; set; } = 100;

    /// <summary>Units of the canvas in a pixel.</summary>
    private float Pixel { get; set; } = 1;

    /// <summary>How large the canvas is for a screen: never less than 1280 x 720, and as long or as high as the screen is.</summary>
    public static Vector2 SizeFor(Vector2 screen) => screen / MathF.Min(screen.X / Least.X, screen.Y / Least.Y);

    /// <summary>Whether a control, or something that blocks, lies under a point of the canvas.</summary>
    public bool Covers(Vector2 point) => Hit(point) is not null;

    /// <summary>What a press on a point of the canvas would reach.</summary>
    public Control? ControlAt(Vector2 point) => Hit(point)?.SceneObject.Find<Control>();

    /// <summary>Whether a press on its middle would reach it, or something in it.</summary>
    public bool IsWithinReach(Element element)
    {
        if (!element.SceneObject.IsActiveInScene || !element.Frame.IsVisible) return false;
        var hit = Hit(element.Frame.OnCanvas.Centre)?.SceneObject;
        while (hit is not null && hit != element.SceneObject) hit = hit.Parent;
        return hit is not null;
    }

    /// <summary>Whether it can be seen at a point, wherever a press there would go: no list cuts it off, and no window lies over it.</summary>
    public bool IsSeenAt(Element element, Vector2 point)
    {
        if (!element.Frame.IsVisible || !element.Frame.OnCanvas.Contains(point)) return false;
        var (window, above) = (TopWindow()?.SceneObject, element.SceneObject);
        while (above is not null && above != window && above.Find<Mask>()?.Hides(point) != true) above = above.Parent;
        return above == window;
    }

    public Vector2 ToCanvas(Vector2 pixel) => pixel * Pixel;

    protected override void Update()
    {
        _hands.Update();
        _focus.Update(IsHidden ? null : TopWindow());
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
        _focus.Draw(stage.Interface);
    }

    [Inject]
    private void Construct(InputDevices devices, ArtLibrary art) => (_hands, _focus) = (new(this, devices), new(this, devices, art));

    private void ArrangeAll() => Arrange(new(0, 0, Size.X, Size.Y), new(Vector2.Zero, Size, Vector2.One));

    private Element? TopWindow()
    {
        for (var index = Windows.Count - 1; index >= 0; index--)
            if (Windows[index] is { IsDestroyed: false, SceneObject.IsActiveInScene: true }) return Windows[index];
        return IsWindow ? this : null;
    }
}
