using System.Numerics;
using Brevane.Engine.Input;
using Raylib_cs;
using MouseButton = Brevane.Engine.Input.MouseButton;
using PointedButton = Raylib_cs.MouseButton;

namespace Brevane.Engine.Desktop.Input;

/// <summary>Hands over to the game what happened at the devices of the window.</summary>
internal sealed class DesktopInput(InputDevices devices) : IDisposable
{
    // Both sides call each key and each button of the mouse by the same name.
    private static readonly (KeyboardKey There, Key Here)[] Keys =
        [.. Enum.GetValues<Key>().Select(key => (Enum.Parse<KeyboardKey>(key.ToString()), key))];

    private static readonly (PointedButton There, MouseButton Here)[] MouseButtons =
        [.. Enum.GetValues<MouseButton>().Select(button => (Enum.Parse<PointedButton>(button.ToString()), button))];

    private static readonly (GamepadButton There, PadButton Here)[] PadButtons =
    [
        (GamepadButton.RightFaceDown, PadButton.South), (GamepadButton.RightFaceRight, PadButton.East),
        (GamepadButton.RightFaceLeft, PadButton.West), (GamepadButton.RightFaceUp, PadButton.North),
        (GamepadButton.LeftTrigger1, PadButton.LeftShoulder), (GamepadButton.RightTrigger1, PadButton.RightShoulder),
        (GamepadButton.LeftTrigger2, PadButton.LeftTrigger), (GamepadButton.RightTrigger2, PadButton.RightTrigger),
        (GamepadButton.MiddleLeft, PadButton.View), (GamepadButton.MiddleRight, PadButton.Menu),
        (GamepadButton.LeftThumb, PadButton.LeftStick), (GamepadButton.RightThumb, PadButton.RightStick),
        (GamepadButton.LeftFaceUp, PadButton.Up), (GamepadButton.LeftFaceDown, PadButton.Down),
        (GamepadButton.LeftFaceLeft, PadButton.Left), (GamepadButton.LeftFaceRight, PadButton.Right),
    ];

    // While they are held they count again and again, as everywhere where one writes or chooses.
    private static readonly Key[] Repeating = [Key.Backspace, Key.Left, Key.Right, Key.Up, Key.Down];

    private const int MostPads = 4;

    private readonly DesktopPointer _pointer = new(devices.Mouse);
    private readonly PressCount? _presses = PressCount.Open();
    private readonly MissedPresses[] _missed = new MissedPresses[MouseButtons.Length];
    private PadInHand _inHand;
    private bool _isFullScreenAsked;

    /// <summary>Whether full screen was asked for, or the way back. Whoever asks has to follow.</summary>
    public bool TakeFullScreen()
    {
        var asked = _isFullScreenAsked;
        _isFullScreenAsked = false;
        return asked;
    }

    /// <summary>To be called after each time that the library has looked at the devices, since it forgets what was before.</summary>
    public void Take()
    {
        TakeKeys();
        TakeMouse();
        TakePad();
    }

    public void Dispose() => _presses?.Dispose();

    private void TakeKeys()
    {
        var keyboard = devices.Keyboard;
        // The queue also holds what was pressed and let go in between.
        for (var pressed = Raylib.GetKeyPressed(); pressed != 0; pressed = Raylib.GetKeyPressed())
            if (IsForWindow((KeyboardKey)pressed)) _isFullScreenAsked = true;
            else if (Array.Find(Keys, key => (int)key.There == pressed) is { There: not 0 } known) PressAgain(known.Here);
        foreach (var (there, here) in Keys)
            if (Raylib.IsKeyUp(there)) keyboard.Release(here);
            else if (Repeating.Contains(here) && Raylib.IsKeyPressedRepeat(there)) PressAgain(here);
        for (var letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            if (letter <= char.MaxValue) keyboard.Type((char)letter);
    }

    private void PressAgain(Key key)
    {
        devices.Keyboard.Release(key);
        devices.Keyboard.Press(key);
    }

    private bool IsForWindow(KeyboardKey key) =>
        key == KeyboardKey.F11 ||
        key == KeyboardKey.Enter && (devices.Keyboard.IsDown(Key.LeftAlt) || devices.Keyboard.IsDown(Key.RightAlt));

    private void TakeMouse()
    {
        _pointer.Move();
        _presses?.Look();
        foreach (var (there, here) in MouseButtons)
        {
            var isDown = Raylib.IsMouseButtonDown(there);
            for (var missed = _missed[(int)here].Find(isDown, _presses?.Take(here) ?? 0); missed > 0; missed--)
            {
                devices.Mouse.Release(here);
                devices.Mouse.Press(here);
            }
            if (isDown) devices.Mouse.Press(here);
            else devices.Mouse.Release(here);
        }
        devices.Mouse.Scroll(Raylib.GetMouseWheelMoveV());
    }

    private void TakePad()
    {
        var pad = _inHand.Find(MostPads, IsUsed);
        devices.Pad.IsConnected = Raylib.IsGamepadAvailable(pad);
        foreach (var (there, here) in PadButtons)
            if (Raylib.IsGamepadButtonDown(pad, there)) devices.Pad.Press(here);
            else devices.Pad.Release(here);
        devices.Pad.Tilt(LeftStick(pad), RightStick(pad));
    }

    private static bool IsUsed(int pad)
    {
        foreach (var (there, _) in PadButtons)
            if (Raylib.IsGamepadButtonDown(pad, there)) return true;
        return MathF.Max(LeftStick(pad).Length(), RightStick(pad).Length()) > Pad.DeadZone;
    }

    private static Vector2 LeftStick(int pad) => Stick(pad, GamepadAxis.LeftX, GamepadAxis.LeftY);

    private static Vector2 RightStick(int pad) => Stick(pad, GamepadAxis.RightX, GamepadAxis.RightY);

    private static Vector2 Stick(int pad, GamepadAxis across, GamepadAxis down) =>
        new(Raylib.GetGamepadAxisMovement(pad, across), -Raylib.GetGamepadAxisMovement(pad, down));
}
