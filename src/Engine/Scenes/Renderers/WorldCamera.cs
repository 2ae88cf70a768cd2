using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Shows the world around its object. The one that was switched on last is looked through.</summary>
public sealed class WorldCamera : SceneComponent
{
    /// <summary>Half of what is seen from top to bottom in a window of the usual shape. Narrow ones show more, so that the width stays.</summary>
    public float Size { get; set; } = 4.26f;

    /// <summary>Width of the usual shape in heights.</summary>
    public float Shape { get; set; } = 16 / 9f;

    /// <summary>How far it looks beside its place, as when it shakes.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>What can be seen in a window of any shape.</summary>
    public Rect View => Rect.Around(SceneObject.Position, 2 * Size * Shape, 2 * Size);

    internal Camera For(Vector2 screen) =>
        new(SceneObject.Position + Offset, screen, MathF.Min(screen.Y, screen.X / Shape) / (2 * Size));

    protected override void OnEnabled() => Scene.Camera = this;

    protected override void OnDisabled()
    {
        if (Scene.Camera == this) Scene.Camera = null;
    }
}
