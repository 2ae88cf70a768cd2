using System.Numerics;

namespace Brevane.Engine.Drawing;

// Shapes that need no sprite.
public sealed partial class QuadList
{
    private const uint PlainColour = 0xFF000000;
    private const float Core = .75f;   // beyond this a line fades, or its edge would be ragged

    public void Fill(Rect target, Colour colour) => Add(TextPage, target, default, colour, PlainColour);

    /// <summary>Fills a rectangle with colours that go over into each other from its first edge to the far one.</summary>
    public void Fill(Rect target, Colour top, Colour bottom) => Fill(
        new(target.X, target.Y), new(target.X, target.Bottom), new(target.Right, target.Bottom), new(target.Right, target.Y),
        top, bottom, bottom, top);

    public void Fill(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Colour colour) => Fill(a, b, c, d, colour, colour, colour, colour);

    public void Fill(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Colour ofA, Colour ofB, Colour ofC, Colour ofD)
    {
        Add(TextPage, Corner(a, ofA), Corner(b, ofB), Corner(c, ofC), Corner(d, ofD));

        static QuadVertex Corner(Vector2 place, Colour colour) => new(place.X, place.Y, 0, 0, colour.Value, PlainColour);
    }

    /// <summary>Stretches a sprite over a rectangle. Each corner has an opacity of its own, so that it can fade out to one side.</summary>
    public void Add(in Sprite sprite, Rect target, float ofTopLeft, float ofBottomLeft, float ofBottomRight, float ofTopRight)
    {
        var texture = sprite.Texture;
        Add(sprite.Page,
            Corner(target.X, target.Y, texture.X, texture.Y, ofTopLeft),
            Corner(target.X, target.Bottom, texture.X, texture.Bottom, ofBottomLeft),
            Corner(target.Right, target.Bottom, texture.Right, texture.Bottom, ofBottomRight),
            Corner(target.Right, target.Y, texture.Right, texture.Y, ofTopRight));

        static QuadVertex Corner(float x, float y, float u, float v, float opacity) => new(x, y, u, v, Colour.White.WithAlpha(opacity).Value, 0);
    }

    public void Line(Vector2 from, Vector2 to, float width, Colour colour)
    {
        var (edge, none) = (Side(from, to, width), colour.Fade(0));
        var core = edge * Core;
        Fill(from - core, from + core, to + core, to - core, colour);
        Fill(from + core, from + edge, to + edge, to + core, colour, none, none, colour);
        Fill(from - core, from - edge, to - edge, to - core, colour, none, none, colour);
    }

    /// <summary>Shows a piece of a sprite.</summary>
    /// <param name="corners">Of its outline, which has no dents, in the sprite's drawing units.</param>
    public void Add(in Sprite sprite, ReadOnlySpan<Vector2> corners, in Matrix3x2 place, in Paint paint)
    {
        var (whole, toPlace, tint, effect) = (sprite, place, paint.Tint.Value, paint.Effect);
        for (var i = 1; i + 1 < corners.Length; i += 2)
            Add(sprite.Page, At(corners[0]), At(corners[i]), At(corners[i + 1]), At(corners[Math.Min(i + 2, corners.Length - 1)]));

        QuadVertex At(Vector2 corner)
        {
            var share = new Vector2(corner.X - whole.Bounds.X, corner.Y - whole.Bounds.Y) / new Vector2(whole.Bounds.Width, whole.Bounds.Height);
            var seen = Vector2.Transform(corner, toPlace);
            return new(seen.X, seen.Y, whole.Texture.X + share.X * whole.Texture.Width, whole.Texture.Y + share.Y * whole.Texture.Height, tint, effect);
        }
    }

    private static Vector2 Side(Vector2 from, Vector2 to, float width)
    {
        var way = to - from;
        return way == Vector2.Zero ? Vector2.Zero : new Vector2(-way.Y, way.X) * (width / 2 / way.Length());
    }
}
