using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Toolkit;

/// <summary>Cuts a rectangle into pieces as a blow does: each is what lies nearest to one of some points.</summary>
public static class FragmentGenerator
{
    /// <returns>The corners of each piece.</returns>
    public static List<Vector2[]> Cut(Rect whole, int pieces, Random random)
    {
        var points = new Vector2[pieces];
        for (var i = 0; i < pieces; i++)
            points[i] = new(whole.X + random.NextSingle() * whole.Width, whole.Y + random.NextSingle() * whole.Height);
        return [.. points.Select(point => Around(point, points, whole)).Where(piece => piece.Length > 2)];
    }

    private static Vector2[] Around(Vector2 point, Vector2[] points, Rect whole)
    {
        List<Vector2> piece = [new(whole.X, whole.Y), new(whole.Right, whole.Y), new(whole.Right, whole.Bottom), new(whole.X, whole.Bottom)];
        foreach (var other in points)
            if (other != point) piece = KeepNearer(piece, point, other);
        return [.. piece];
    }

    private static List<Vector2> KeepNearer(List<Vector2> piece, Vector2 point, Vector2 other)
    {
        var (away, middle) = (other - point, (point + other) / 2);
        var kept = new List<Vector2>(piece.Count + 1);
        for (var i = 0; i < piece.Count; i++)
        {
            var (corner, next) = (piece[i], piece[(i + 1) % piece.Count]);
            var (beyond, nextBeyond) = (Vector2.Dot(corner - middle, away), Vector2.Dot(next - middle, away));
            if (beyond <= 0) kept.Add(corner);
            if (beyond <= 0 != nextBeyond <= 0) kept.Add(Vector2.Lerp(corner, next, beyond / (beyond - nextBeyond)));
        }
        return kept;
    }
}
