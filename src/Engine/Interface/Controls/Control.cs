using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>Something on an element that takes the pointer. What took a press gets all that follows it.</summary>
public abstract class Control : SceneComponent
{
    private static readonly Vector2 LeastReach = new(56, 48);

    public bool IsInteractable
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            OnInteractableChanged();
        }
    } = true;

    /// <summary>Whether keys and pads come to it even while it cannot be pressed, since it has something to tell.</summary>
    public bool Tells { get; set; }

    /// <summary>How far beyond its picture it can be pressed.</summary>
    public float Margin { get; set; }

    public Element Element => SceneObject.Get<Element>();

    /// <summary>Whether the mouse stands on it.</summary>
    internal bool IsPointedAt { get; set; }

    /// <summary>Whether a press stops here, and does not go on to what lies behind.</summary>
    internal virtual bool TakesPointer => true;

    internal Rect Reach(in Frame frame)
    {
        var place = frame.OnCanvas;
        return Rect.Around(place.Centre, MathF.Max(place.Width + 2 * Margin, LeastReach.X), MathF.Max(place.Height + 2 * Margin, LeastReach.Y));
    }

    protected internal virtual void OnPressed(in PointerHold hold)
    {
    }

    protected internal virtual void OnDragged(in PointerHold hold)
    {
    }

    /// <param name="inside">Whether it was let go over the control, and no list took it away to scroll.</param>
    protected internal virtual void OnReleased(in PointerHold hold, bool inside)
    {
    }

    /// <summary>A key has chosen it.</summary>
    protected internal virtual void Choose()
    {
    }

    protected virtual void OnInteractableChanged()
    {
    }
}
