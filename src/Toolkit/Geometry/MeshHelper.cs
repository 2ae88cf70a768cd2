using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Toolkit;

/// <summary>Builds flat shapes around the origin, for the ground that an attack covers.</summary>
public static class MeshHelper
{
    /// <summary>A piece of a circle, its middle to the right.</summary>
    public static Mesh CreateCone2D(float degrees, float radius, int segments)
    {
        var step = degrees / segments;
        return Fan(segments, default, segment => (Rim(segment * step - degrees / 2, radius), Rim((segment + 1) * step - degrees / 2, radius)));
    }

    /// <param name="segments">An odd number becomes the next even one.</param>
    public static Mesh CreateCircle(float radius, int segments)
    {
        segments += segments % 2;
        var step = 360f / segments;
        // From the side opposite to the first corner, one piece up and one down in turn.
        return Fan(segments, Rim(0, radius), segment =>
        {
            var (turned, side) = (segment / 2 * step, segment % 2 == 0 ? 1 : -1);
            return (Rim(180 + side * turned, radius), Rim(180 + side * (turned + step), radius));
        });
    }

    private static Vector2 Rim(float angle, float radius) => MathHelper.PointOnCircle(angle, radius, default);

    private static Mesh Fan(int segments, Vector2 first, Func<int, (Vector2, Vector2)> sideOf)
    {
        var corners = new Vector2[3 * segments];
        var triangles = new int[3 * segments];
        for (var i = 0; i < corners.Length; i += 3)
        {
            (corners[i], (corners[i + 1], corners[i + 2])) = (first, sideOf(i / 3));
            (triangles[i], triangles[i + 1], triangles[i + 2]) = (0, i + 2, i + 1);
        }
        return new(corners, triangles);
    }
}
