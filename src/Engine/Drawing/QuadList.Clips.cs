using System.Numerics;

namespace Brevane.Engine.Drawing;

// Upright quads stay quads when a clip cuts them. All others become shapes of up to eight corners.
public sealed partial class QuadList
{
    private const int MostCorners = 8;

    private readonly Stack<Rect> _clips = new();

    /// <summary>Cuts what follows at a rectangle, which itself is cut at the one before it.</summary>
    public void PushClip(Rect clip) => _clips.Push(_clips.TryPeek(out var outer) ? clip.Cut(outer) : clip);

    public void PopClip() => _clips.Pop();

    /// <summary>Adds what lies between any four corners.</summary>
    internal void Add(int page, in QuadVertex a, in QuadVertex b, in QuadVertex c, in QuadVertex d)
    {
        if (_clips.TryPeek(out var clip) && !(Holds(clip, a) && Holds(clip, b) && Holds(clip, c) && Holds(clip, d)))
        {
            AddCut(page, clip, a, b, c, d);
            return;
        }
        var at = Next(page);
        (_vertices[at], _vertices[at + 1], _vertices[at + 2], _vertices[at + 3]) = (a, b, c, d);
    }

    private static bool Holds(in Rect clip, in QuadVertex corner) =>
        corner.X >= clip.X && corner.X <= clip.Right && corner.Y >= clip.Y && corner.Y <= clip.Bottom;

    private void AddCut(int page, in Rect clip, in QuadVertex a, in QuadVertex b, in QuadVertex c, in QuadVertex d)
    {
        Span<QuadVertex> shape = stackalloc QuadVertex[MostCorners], rest = stackalloc QuadVertex[MostCorners];
        (shape[0], shape[1], shape[2], shape[3]) = (a, b, c, d);
        var count = KeepInside(shape, 4, rest, new(1, 0), clip.X);
        count = KeepInside(rest, count, shape, new(-1, 0), -clip.Right);
        count = KeepInside(shape, count, rest, new(0, 1), clip.Y);
        count = KeepInside(rest, count, shape, new(0, -1), -clip.Bottom);
        for (var i = 1; i + 1 < count; i += 2)
        {
            var at = Next(page);
            (_vertices[at], _vertices[at + 1], _vertices[at + 2], _vertices[at + 3]) =
                (shape[0], shape[i], shape[i + 1], shape[Math.Min(i + 2, count - 1)]);
        }
    }

    /// <summary>Copies the part of a shape that lies beyond a line, and gives the number of its corners.</summary>
    private static int KeepInside(ReadOnlySpan<QuadVertex> shape, int count, Span<QuadVertex> kept, Vector2 inwards, float line)
    {
        var left = 0;
        for (var i = 0; i < count; i++)
        {
            var (corner, next) = (shape[i], shape[(i + 1) % count]);
            var (depth, nextDepth) = (Depth(corner), Depth(next));
            if (depth >= 0) kept[left++] = corner;
            if (depth >= 0 != nextDepth >= 0) kept[left++] = Between(corner, next, depth / (depth - nextDepth));
        }
        return left;

        float Depth(in QuadVertex corner) => corner.X * inwards.X + corner.Y * inwards.Y - line;
    }

    private static QuadVertex Between(in QuadVertex start, in QuadVertex end, float share) => start with
    {
        X = float.Lerp(start.X, end.X, share),
        Y = float.Lerp(start.Y, end.Y, share),
        U = float.Lerp(start.U, end.U, share),
        V = float.Lerp(start.V, end.V, share),
        Tint = Colour.Mix(new(start.Tint), new(end.Tint), share).Value,
    };

    private static bool Cut(ref Rect target, ref Rect texture, Rect clip)
    {
        var whole = target;
        target = Upright(target).Cut(clip);
        if (target.Width <= 0 || target.Height <= 0) return false;
        texture = texture.Piece(new((target.X - whole.X) / whole.Width, (target.Y - whole.Y) / whole.Height,
            target.Width / whole.Width, target.Height / whole.Height));
        return true;
    }

    // A mirrored quad has a negative size; its texture then runs backwards by itself.
    private static Rect Upright(Rect rect) => Rect.Between(MathF.Min(rect.X, rect.Right), MathF.Min(rect.Y, rect.Bottom),
        MathF.Max(rect.X, rect.Right), MathF.Max(rect.Y, rect.Bottom));
}
