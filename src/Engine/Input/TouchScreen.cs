using System.Numerics;

namespace Brevane.Engine.Input;

public enum TouchPhase { Began, Held, Ended }

/// <param name="Start">Where the finger came down.</param>
public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Start, TouchPhase Phase);

/// <summary>The fingers as the game sees them. A window or a test feeds them.</summary>
public sealed class TouchScreen
{
    private readonly List<Touch> _touches = [];

    /// <summary>In the order in which they came down; those that ended since the last step are among them.</summary>
    public IReadOnlyList<Touch> Touches => _touches;

    /// <summary>Whether a finger came down since the last step.</summary>
    public bool WasPressed => _touches.Exists(static touch => touch.Phase == TouchPhase.Began);

    public void Press(int finger, Vector2 position)
    {
        if (IndexOf(finger) < 0) _touches.Add(new(finger, position, position, TouchPhase.Began));
    }

    public void Move(int finger, Vector2 position)
    {
        if (IndexOf(finger) is var index and >= 0) _touches[index] = _touches[index] with { Position = position };
    }

    public void Release(int finger)
    {
        if (IndexOf(finger) is var index and >= 0) _touches[index] = _touches[index] with { Phase = TouchPhase.Ended };
    }

    public void EndStep()
    {
        for (var index = _touches.Count - 1; index >= 0; index--)
            if (_touches[index].Phase == TouchPhase.Ended) _touches.RemoveAt(index);
            else _touches[index] = _touches[index] with { Phase = TouchPhase.Held };
    }

    private int IndexOf(int finger)
    {
        for (var index = 0; index < _touches.Count; index++)
            if (_touches[index].Finger == finger && _touches[index].Phase != TouchPhase.Ended) return index;
        return -1;
    }
}
