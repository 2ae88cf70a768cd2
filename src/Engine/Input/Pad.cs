using System.Numerics;

namespace Brevane.Engine.Input;

/// <summary>The buttons of a pad by their place, which is the same on every make.</summary>
public enum PadButton
{
    South, East, West, North, LeftShoulder, RightShoulder, LeftTrigger, RightTrigger, View, Menu, LeftStick, RightStick, Up, Down, Left, Right,
}

/// <summary>A pad as the game sees it. A window or a test feeds it.</summary>
public sealed class Pad
{
    /// <summary>A stick at rest is never quite in its middle: worn ones stay a quarter of their way aside.</summary>
    public const float DeadZone = .27f;

    private readonly Press[] _buttons = new Press[Enum.GetValues<PadButton>().Length];

    public bool IsConnected { get; set; }

    /// <summary>Up is above zero; at most 1 long.</summary>
    public Vector2 LeftStick { get; private set; }

    public Vector2 RightStick { get; private set; }

    public ref Press this[PadButton button] => ref _buttons[(int)button];

    public void Press(PadButton button) => this[button].Down();

    public void Release(PadButton button) => this[button].Up();

    public void Tilt(Vector2 left, Vector2 right) => (LeftStick, RightStick) = (Live(left), Live(right));

    /// <summary>Forgets what was pressed. What is still held counts once it has been pressed anew.</summary>
    internal void LetGo()
    {
        foreach (ref var button in _buttons.AsSpan()) button.Forget();
        (LeftStick, RightStick) = (default, default);
    }

    public void EndStep()
    {
        foreach (ref var button in _buttons.AsSpan()) button.EndStep();
    }

    private static Vector2 Live(Vector2 stick)
    {
        var length = stick.Length();
        return length <= DeadZone ? default : stick / length * MathF.Min(1, (length - DeadZone) / (1 - DeadZone));
    }
}
