using System.Numerics;

namespace Brevane.Engine.Drawing;

// Shapes that need no sprite.
public sealed partial class QuadList
{
    private const uint PlainColour = 0xFF000000;

    public void Fill(Rect target, Colour colour) => Add(TextPage, target, default, colour, PlainColour);

    /// <summary>Fills a rectangle with colours that go over into each other from its first edge to the far one.</summary>
    public void Fill(Rect target, Colour top, Colour bottom)
    {
        var shown = _clips.TryPeek(out var clip) ? target.Cut(clip) : target;
        if (shown.Width <= 0 || shown.Height <= 0) return;
        var (above, below) = (ColourAt(shown.Y), ColourAt(shown.Bottom));
        Fill(new(shown.X, shown.Y), new(shown.X, shown.Bottom), new(shown.Right, shown.Bottom), new(shown.Right, shown.Y),
            above, below, below, above);

        Colour ColourAt(float y) => Colour.Mix(top, bottom, (y - target.Y) / target.Height);
    }

    /// <summary>Fills what lies between four corners. Clips do not cut it.</summary>
    public void Fill(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Colour colour) => Fill(a, b, c, d, colour, colour, colour, colour);

    public void Fill(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Colour ofA, Colour ofB, Colour ofC, Colour ofD)
    {
        var at = Next(TextPage);
        _vertices[at] = new(a.X, a.Y, 0, 0, ofA.Value, PlainColour);
        _vertices[at + 1] = new(b.X, b.Y, 0, 0, ofB.Value, PlainColour);
        _vertices[at + 2] = new(c.X, c.Y, 0, 0, ofC.Value, PlainColour);
        _vertices[at + 3] = new(d.X, d.Y, 0, 0, ofD.Value, PlainColour);
    }

    public void Line(Vector2 from, Vector2 to, float width, Colour colour)
    {
        var side = Side(from, to, width);
        Fill(from - side, from + side, to + side, to - side, colour);
    }

    /// <summary>Stretches a sprite from one point to another. Its left end lies at the first.</summary>
    public void Line(in Sprite sprite, Vector2 from, Vector2 to, float width, in Paint paint)
    {
        var side = Side(from, to, width);
        Write(Next(sprite.Page), from + side, from - side, to - side, to + side, sprite.Texture, paint.Tint.Value, paint.Effect);
    }

    private static Vector2 Side(Vector2 from, Vector2 to, float width)
    {
        var way = to - from;
        return way == Vector2.Zero ? Vector2.Zero : new Vector2(-way.Y, way.X) * (width / 2 / way.Length());
    }
}
