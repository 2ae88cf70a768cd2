using System.Numerics;

namespace Brevane.Engine.Interface;

/// <summary>A finger or the left button of the mouse, from going down to being let go. Places are on the canvas.</summary>
/// <param name="Id">The finger, or <see cref="Mouse"/>.</param>
public readonly record struct PointerHold(int Id, Vector2 Start, Vector2 Position)
{
    public const int Mouse = -1;
}
