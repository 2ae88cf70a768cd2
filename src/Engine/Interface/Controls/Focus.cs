using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;

namespace Brevane.Engine.Interface;

/// <summary>
/// Lets keys and pads choose among the controls of the uppermost window. A frame shows where they are; it appears with the first arrow, or at
/// once for a pad, whose player sees no pointer either, and goes when the mouse is moved.
/// </summary>
internal sealed class Focus(Canvas canvas, InputDevices devices, ArtLibrary art)
{
    private const float Bump = 8, FirstRepeat = .35f, Repeat = .09f, Glide = .3f, Margin = 7, Border = .5f, Tilt = .6f;

    /// <summary>In seconds. Until then a press was still meant for the world, or for the scene before.</summary>
    private const float ReactionTime = .5f;

    /// <summary>How many steps aside for one ahead are still on the way, and how much farther away seems what does not lie straight ahead.</summary>
    private const float MostAside = 4, Turn = 1000;

    private static readonly Vector2[] Ways = [new(-1, 0), new(1, 0), new(0, -1), new(0, 1)];

    private readonly Sprite _frame = art.Sprite("ui/focus");
    private readonly List<(Element Window, Control Control, Vector2 Place)> _left = [];
    private Control? _control, _framed;
    private Element? _window;
    private Vector4 _shown, _rest;   // of the frame, and what is left of its way to the control: corner and size
    private Vector2 _mouse, _way;
    private float _wait, _grace;
    private bool _isWayOld, _isAwaited;

    /// <summary>Whether the frame is to be seen.</summary>
    public bool IsShown { get; private set; }

    /// <summary>Whether its control has gone, or a key has opened a window in which nothing is chosen yet.</summary>
    private bool IsLost => _control is not { IsDestroyed: false, SceneObject.IsActiveInScene: true } || canvas.Spotlight?.Lets(_control) == false;

    public Control? Chosen => IsShown && !IsLost ? _control : null;

    /// <param name="window">The uppermost one, or none while the keys belong to the world.</param>
    public void Update(Element? window)
    {
        if (Vector2.Distance(devices.Mouse.Position, _mouse) > Bump) (IsShown, _mouse) = (false, devices.Mouse.Position);
        if (window != _window) Enter(window);
        if (window is null) _isAwaited = WasPressed(Key.Escape, PadButton.Menu);
        if (window is null || IsWriting(window)) return;
        _grace -= Canvas.Step;
        // Over a fight the menu button opens a window, so it closes it, too. The other one attacks there.
        if (devices.Keyboard.WasPressed(Key.Escape) || _grace <= 0 && WasPressed(null, PadButton.East) || !canvas.IsWindow && WasPressed(null, PadButton.Menu)) GoBack();
        else if (WasPressed(Key.Tab, PadButton.RightShoulder)) PressTab(1);
        else if (WasPressed(null, PadButton.LeftShoulder)) PressTab(-1);
        else if (WasPressed(Key.PageUp, PadButton.LeftTrigger)) Press(ButtonRole.Previous);
        else if (WasPressed(Key.PageDown, PadButton.RightTrigger)) Press(ButtonRole.Next);
        else if (WasPressed(Key.Enter, PadButton.South)) Choose();
        else if (NextWay() is { } way) Move(way);
        else if (IsLost && (IsShown || devices.LastUsed.Value == DeviceKind.Pad)) Show();
    }

    /// <summary>Goes on from another control, if the player chooses by keys or a pad. One below other windows is gone to once they are closed.</summary>
    public void GoTo(Control control)
    {
        if (!IsShown) return;
        var window = WindowOf(control);
        if (window == _window) _control = control;
        else _left.Add((window, control, control.Element.Frame.OnCanvas.Centre));
    }

    public void Draw(QuadList quads)
    {
        if (!IsShown || _control is not { IsDestroyed: false } control || control.TakesPointer && !canvas.IsWithinReach(control.Element)) return;
        var place = control.Element.Frame.OnCanvas.Grow(Margin);
        var wanted = new Vector4(place.X, place.Y, place.Width, place.Height);
        if (control != _framed) _rest = _framed is null ? default : _shown - wanted;   // it glides to others, and moves with its own
        (_framed, _rest) = (control, _rest * (1 - Glide));
        _shown = wanted + _rest;
        quads.AddSlices(_frame, new(_shown.X, _shown.Y, _shown.Z, _shown.W), Paint.Plain, Border);
    }

    private Element WindowOf(Control control)
    {
        for (var above = control.SceneObject; above is not null; above = above.Parent)
            if (canvas.Windows.Find(window => window.SceneObject == above) is { } window) return window;
        return canvas;
    }

    private void Enter(Element? window)
    {
        if (_window is not null && _control is not null) _left.Add((_window, _control, _control.Element.Frame.OnCanvas.Centre));
        _left.RemoveAll(static left => left.Window.IsDestroyed);
        if (_window is null) _grace = _isAwaited ? 0 : ReactionTime;   // whoever has called it knows what comes
        _isWayOld = true;
        (_window, _control, _framed) = (window, null, null);
        var index = _left.Count - 1;
        while (index >= 0 && _left[index].Window != window) index--;
        if (index < 0) return;
        // What was made anew meanwhile is still where the player has left it. Under a spotlight nothing is, and the nearest could be the way out of it.
        _control = _left[index].Control is { IsDestroyed: false } control ? control : canvas.Spotlight is null ? Nearest(_left[index].Place) : null;
        _left.RemoveAt(index);
    }

    private void Choose()
    {
        if (!IsShown || IsLost) Show();
        else if (_grace <= 0 && !canvas.IsHasty) _control!.Choose();
    }

    private void Show()
    {
        ScrollKeys.OfferBelow((_window ?? canvas).SceneObject);
        (IsShown, _mouse) = (true, devices.Mouse.Position);
        if (_control is null || canvas.Spotlight is not null && !IsFree(_control)) _control = First();
        else if (!IsFree(_control)) _control = Nearest(_control.Element.Frame.OnCanvas.Centre);
        _framed = null;
    }

    private Control? Nearest(Vector2 place) => Controls().MinBy(control => Vector2.Distance(control.Element.Frame.OnCanvas.Centre, place));

    private Control? First()
    {
        var controls = Controls().FindAll(control => control is { IsInteractable: true, TakesPointer: true });
        return controls.Find(control => IsFor(control, ButtonRole.Go)) ??
            controls.Find(control => control.SceneObject.FindAbove<Listing>() is not null) ??
            controls.Find(control => !IsFor(control, ButtonRole.Back | ButtonRole.Risk)) ??
            controls.Find(control => !IsFor(control, ButtonRole.Risk)) ?? controls.FirstOrDefault();
    }

    private void Move(Vector2 way)
    {
        if (!IsShown || _control is null || !IsFree(_control))
        {
            Show();
            return;
        }
        if (_control is ScrollKeys keys && keys.TryScroll(way)) return;
        ScrollKeys.OfferBelow((_window ?? canvas).SceneObject);
        var from = _control.Element.Frame.OnCanvas;
        var next = Controls().Where(control => control != _control).Select(control => (Control: control, Far: Distance(control, from, way)))
            .Where(other => other.Far < float.MaxValue).OrderBy(other => other.Far).FirstOrDefault().Control;
        if (next is null) return;
        _control = next;
        Reveal(next);
    }

    /// <summary>Scrolls to it, and in a list to the whole entry that it belongs to: there stands what it is about.</summary>
    private static void Reveal(Control control)
    {
        for (var (inner, above) = (control.SceneObject, control.SceneObject.Parent); above is not null; (inner, above) = (above, above.Parent))
            if (above.Find<ScrollArea>() is { } area) area.Reveal(area is Listing ? inner.Get<Element>().Frame : control.Element.Frame);
    }

    private static float Distance(Control control, Rect from, Vector2 way)
    {
        var (place, middle) = (control.Element.Frame.OnCanvas, from.Centre);
        var ahead = Vector2.Dot(place.Centre - middle, way);
        var (across, down) = (MathF.Max(place.X - from.Right, from.X - place.Right), MathF.Max(place.Y - from.Bottom, from.Y - place.Bottom));
        var (gap, room) = way.X == 0 ? (across, down) : (down, across);
        // What stands above or below is not to the right, even if its middle is.
        if (ahead < 1 || gap > MostAside * ahead || gap > 0 && room < 0) return float.MaxValue;
        // A wide button above or below is not aside, wherever its middle is.
        var aside = Vector2.Clamp(middle, new(place.X, place.Y), new(place.Right, place.Bottom)) - middle;
        return ahead + 2 * MathF.Abs(aside.X * way.Y - aside.Y * way.X) + (gap > 0 ? Turn : 0);
    }

    private void GoBack()
    {
        Press(ButtonRole.Back);
        devices.Pad[PadButton.East].Forget();   // behind the window it may mean something else
    }

    private void Press(ButtonRole role) => Buttons(role).LastOrDefault()?.Click();

    private void PressTab(int step)
    {
        var tabs = Buttons(ButtonRole.Tab);
        if (tabs.Count == 0) return;
        var chosen = tabs.FindIndex(tab => tab.SceneObject.Find<Piece>()?.Is("selected") == true);
        tabs[(chosen + step + tabs.Count) % tabs.Count].Click();
    }

    private List<Button> Buttons(ButtonRole role) => [.. Controls().OfType<Button>().Where(button => IsFor(button, role))];

    private static bool IsFor(Control control, ButtonRole role) => control is Button button && (button.Role & role) != 0;

    /// <summary>Under a spotlight those that it shows come last, so that a way back among them comes before the one out of the light.</summary>
    private List<Control> Controls() => canvas.Spotlight is { } light
        ? [.. canvas.SceneObject.FindAllBelow<Control>().Where(control => IsFree(control) && canvas.IsWithinReach(control.Element)).OrderBy(light.Shows)]
        : (_window ?? canvas).SceneObject.FindAllBelow<Control>().FindAll(IsFree);

    private bool IsFree(Control control) =>
        control is { IsDestroyed: false, IsEnabled: true } && (control.IsInteractable || control.Tells) && control.SceneObject.IsActiveInScene && control.Element.Frame.IsVisible &&
        canvas.Spotlight?.Lets(control) != false;

    private static bool IsWriting(Element window) => window.SceneObject.FindBelow<TextInput>() is { IsEdited: true };

    private bool WasPressed(Key? key, PadButton button) =>
        key is { } known && devices.Keyboard.WasPressed(known) || devices.Pad[button].WasPressed;

    /// <summary>The way of an arrow that was just pressed, or is held so long that it repeats. One that came with the player into the window does nothing.</summary>
    private Vector2? NextWay()
    {
        var held = HeldWay();
        _isWayOld &= held != default;
        if (_isWayOld) return null;
        _wait = held != _way ? FirstRepeat : _wait - Canvas.Step;
        var isDue = held != default && (held != _way || _wait <= 0);
        if (isDue && held == _way) _wait = Repeat;
        _way = held;
        return isDue ? held : null;
    }

    private Vector2 HeldWay()
    {
        var (keys, pad) = (devices.Keyboard, devices.Pad);
        if (keys.IsDown(Key.Left) || pad[PadButton.Left].IsDown || pad.LeftStick.X < -Tilt) return Ways[0];
        if (keys.IsDown(Key.Right) || pad[PadButton.Right].IsDown || pad.LeftStick.X > Tilt) return Ways[1];
        if (keys.IsDown(Key.Up) || pad[PadButton.Up].IsDown || pad.LeftStick.Y > Tilt) return Ways[2];
        return keys.IsDown(Key.Down) || pad[PadButton.Down].IsDown || pad.LeftStick.Y < -Tilt ? Ways[3] : default;
    }
}
