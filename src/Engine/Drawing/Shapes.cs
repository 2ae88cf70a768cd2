using System.Numerics;

namespace Brevane.Engine.Drawing;

/// <summary>Round shapes. They are cut from a dot among the letters, so they fit any page and have smooth edges.</summary>
public static class Shapes
{
    private const char Dot = '•';
    private const float Radius = 7.7f, Corners = 24;   // texels from the dot's middle to its edge; corners of a whole pie
    private const uint Edge = 128 << 16;

    /// <summary>A rectangle with round corners.</summary>
    public static void AddRounded(this QuadList quads, Typeface face, Rect target, Colour colour, float radius)
    {
        radius = MathF.Min(radius, MathF.Min(target.Width, target.Height) / 2);
        var inner = target.Grow(-radius);
        quads.Fill(Rect.Between(inner.X, target.Y, inner.Right, target.Bottom), colour);
        quads.Fill(Rect.Between(target.X, inner.Y, inner.X, inner.Bottom), colour);
        quads.Fill(Rect.Between(inner.Right, inner.Y, target.Right, inner.Bottom), colour);
        var dot = face[Dot];
        var reach = radius / Radius * dot.Bounds.Width * Typeface.TexelsPerEm / 2;
        for (var corner = 0; corner < 4; corner++)
        {
            var (right, low) = (corner % 2, corner / 2);
            var place = new Rect(right == 1 ? inner.Right : inner.X - reach, low == 1 ? inner.Bottom : inner.Y - reach, reach, reach);
            quads.Add(QuadList.TextPage, place, dot.Texture.Piece(new(right / 2f, low / 2f, .5f, .5f)), colour, Edge);
        }
    }

    /// <summary>A sector that begins at the top and ends, with the clock, at a share of the whole round.</summary>
    public static void AddPie(this QuadList quads, Typeface face, Vector2 middle, float radius, float from, float to, Colour colour)
    {
        var texture = face[Dot].Texture;
        var texels = new Vector2(texture.Width, texture.Height) * (Radius / (face[Dot].Bounds.Width * Typeface.TexelsPerEm));
        var hub = At(Vector2.Zero);
        for (var share = from; share < to - .0001f; share += 1 / Corners)
        {
            var last = At(Way(MathF.Min(share + 1 / Corners, to)));
            quads.Add(QuadList.TextPage, hub, At(Way(share)), last, last);
        }

        // A little farther than the edge, which the letters' own edge then cuts round.
        static Vector2 Way(float share) => new Vector2(MathF.Sin(share * MathF.Tau), -MathF.Cos(share * MathF.Tau)) * 1.1f;
        QuadVertex At(Vector2 way)
        {
            var (place, texel) = (middle + way * radius, texture.Centre + way * texels);
            return new(place.X, place.Y, texel.X, texel.Y, colour.Value, Edge);
        }
    }
}
