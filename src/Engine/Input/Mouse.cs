using System.Numerics;

namespace Brevane.Engine.Input;

public enum MouseButton { Left, Right, Middle }

public enum PointerLook { Arrow, Dot, Sight, Hidden }

/// <summary>The pointer as the game sees it. A window or a test feeds it.</summary>
public sealed class Mouse
{
    private readonly Press[] _buttons = new Press[Enum.GetValues<MouseButton>().Length];

    /// <summary>In pixels of the window, from its upper left corner.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>Notches since the last step, up and to the left above zero.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>What the game wants the pointer to be.</summary>
    public PointerLook Look { get; set; }

    /// <summary>Whether the pointer stays in the window, as in a fight.</summary>
    public bool IsHeld { get; set; }

    public ref Press this[MouseButton button] => ref _buttons[(int)button];

    public void MoveTo(Vector2 position) => Position = position;

    public void Press(MouseButton button) => this[button].Down();

    public void Release(MouseButton button) => this[button].Up();

    public void Scroll(Vector2 notches) => Wheel += notches;

    public void EndStep()
    {
        foreach (ref var button in _buttons.AsSpan()) button.EndStep();
        Wheel = default;
    }
}
