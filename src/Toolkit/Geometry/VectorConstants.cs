using System.Numerics;

namespace Brevane.Toolkit;

public static class VectorConstants
{
    /// <summary>Far from every level.</summary>
    public static readonly Vector2 OutOfBoundsLocation = new(9999, -1000);
}
