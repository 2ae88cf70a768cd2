using System.Numerics;

namespace Brevane.Engine.Drawing;

// Shapes that need no sprite.
public sealed partial class QuadList
{
    private const uint PlainColour = 0xFF000000;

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

    public void Line(Vector2 from, Vector2 to, float width, Colour colour)
    {
        var side = Side(from, to, width);
        Fill(from - side, from + side, to + side, to - side, colour);
    }

    /// <summary>Stretches a sprite from one point to another. Its left end lies at the first.</summary>
    public void Line(in Sprite sprite, Vector2 from, Vector2 to, float width, in Paint paint)
    {
        var side = Side(from, to, width);
        Add(sprite.Page, from + side, from - side, to - side, to + side, sprite.Texture, paint);
    }

    private static Vector2 Side(Vector2 from, Vector2 to, float width)
    {
        var way = to - from;
        return way == Vector2.Zero ? Vector2.Zero : new Vector2(-way.Y, way.X) * (width / 2 / way.Length());
    }
}
