using System.Numerics;
using Brevane.Engine.Reactive;

namespace Brevane.Engine.Input;

public enum DeviceKind { MouseAndKeys, Pad, Touch }

/// <summary>All that a player can hold. A window feeds it, or a test by the same calls.</summary>
public sealed class InputDevices
{
    /// <summary>A mouse that moves less than this was only bumped.</summary>
    private const float Bump = 8;

    private Vector2 _pointerRest;

    public Keyboard Keyboard { get; } = new();

    public Mouse Mouse { get; } = new();

    public Pad Pad { get; } = new();

    public TouchScreen Touch { get; } = new();

    /// <summary>Another window has the keys since the player has left this one. A pad is heard everywhere, but he uses it there.</summary>
    public bool AreAway
    {
        get;
        set
        {
            if (field) Pad.LetGo();   // a minimised game makes no steps in which that could be done
            field = value;
        }
    }

    /// <summary>The kind used last, which decides what is shown.</summary>
    public Rx<DeviceKind> LastUsed { get; } = new(DeviceKind.MouseAndKeys);

    /// <summary>To be called after the devices were fed and before the game's step.</summary>
    public void BeginStep()
    {
        if (AreAway) Pad.LetGo();
        var used = Touch.Touches.Count > 0 ? DeviceKind.Touch
            : IsPadUsed() ? DeviceKind.Pad
            : IsMouseOrKeyUsed() ? DeviceKind.MouseAndKeys
            : LastUsed.Value;
        if (used == LastUsed.Value) return;
        _pointerRest = Mouse.Position;
        LastUsed.Value = used;
    }

    /// <summary>To be called after each step of the game.</summary>
    public void EndStep()
    {
        Keyboard.EndStep();
        Mouse.EndStep();
        Pad.EndStep();
        Touch.EndStep();
    }

    private bool IsPadUsed()
    {
        if (Pad.LeftStick != default || Pad.RightStick != default) return true;
        for (var button = PadButton.South; button <= PadButton.Right; button++)
            if (Pad[button].WasPressed) return true;
        return false;
    }

    private bool IsMouseOrKeyUsed()
    {
        for (var key = Key.A; key <= Key.F12; key++)
            if (Keyboard[key].WasPressed) return true;
        for (var button = MouseButton.Left; button <= MouseButton.Middle; button++)
            if (Mouse[button].WasPressed) return true;
        return Mouse.Wheel != default || Vector2.Distance(Mouse.Position, _pointerRest) > Bump;
    }
}
