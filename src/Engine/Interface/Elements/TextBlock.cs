using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>
/// A text in its box. What is too long shrinks first, then it wraps, and what still finds no room ends in dots.
/// </summary>
internal sealed class TextBlock
{
    private const float Step = .95f;
    private const string Dots = "…";

    private readonly List<RichText> _lines = [];
    private readonly List<TextRun> _line = [];

    /// <summary>Each with its length, also without the space behind it.</summary>
    private readonly List<(TextRun Word, float Length, float Seen)> _words = [];

    public float Size { get; private set; }

    public float LineHeight { get; private set; }

    public int Count => _lines.Count;

    /// <summary>Of the longest line.</summary>
    public float Width { get; private set; }

    /// <param name="room">Its height is 0 where there is always enough.</param>
    public void Lay(string text, Func<string, Sprite> pictures, TextStyle style, Vector2 room, bool wraps, float shrink, float lineHeight)
    {
        var paragraphs = text.Split('\n').Select(line => new RichText(line, pictures)).ToList();
        for (Size = style.Size; ; Size = MathF.Max(Size * Step, style.Size * shrink))
        {
            LineHeight = Size * lineHeight;
            var isLeast = Size <= style.Size * shrink + .01f;
            var breaks = wraps || isLeast && room.Y >= 2 * LineHeight * .9f;
            if (!Break(paragraphs, style with { Size = Size }, room, breaks) && !isLeast) continue;
            Width = _lines.Max(line => line.Measure(style with { Size = Size }));
            return;
        }
    }

    public void Write(QuadList quads, Rect place, TextStyle style, float scale, bool atTop)
    {
        var x = place.X + place.Width * (int)style.Align / 2;
        var y = atTop ? place.Y + LineHeight * scale / 2 : place.Centre.Y - (_lines.Count - 1) * LineHeight * scale / 2;
        style = style with { Size = Size * scale, Outline = style.Outline * Size / style.Size * scale };
        foreach (var line in _lines)
        {
            quads.Write(line, new(x, y), style);
            y += LineHeight * scale;
        }
    }

    /// <summary>Makes the lines, and tells whether all of them fit.</summary>
    private bool Break(List<RichText> paragraphs, in TextStyle style, Vector2 room, bool wraps)
    {
        _lines.Clear();
        var most = room.Y > 0 ? Math.Max(1, (int)(room.Y / LineHeight + .35f)) : int.MaxValue;
        var fits = true;
        foreach (var paragraph in paragraphs)
        {
            if (paragraph.Measure(style) <= room.X + .5f) _lines.Add(paragraph);
            else if (wraps) Wrap(paragraph, style, room.X);
            else
            {
                fits = false;
                _lines.Add(Shorten(paragraph, style, room.X));
            }
        }
        if (_lines.Count <= most) return fits;
        _lines.RemoveRange(most, _lines.Count - most);
        _lines[^1] = Shorten(new([.. _lines[^1].Runs, new(" " + new string('.', 200))]), style, room.X);
        return false;
    }

    private void Wrap(RichText paragraph, in TextStyle style, float width)
    {
        _words.Clear();
        foreach (var word in paragraph.Runs.SelectMany(Words))
        {
            var length = word.Measure(style);
            _words.Add((word, length, word.Picture is null ? style.Face.Measure(word.Text.AsSpan().TrimEnd(), style.Size) : length));
        }
        if (style.Align == Align.Centre) width = Balance(width);
        var used = 0f;
        foreach (var (word, length, seen) in _words)
        {
            if (IsFull(used, seen, width))
            {
                EndLine();
                used = 0;
            }
            _line.Add(word);
            used += length;
        }
        EndLine();
    }

    /// <summary>The least width for as many lines: in the middle, a last word alone looks lost.</summary>
    private float Balance(float width)
    {
        var (lines, least) = (CountLines(width), 0f);
        for (var halving = 0; halving < 7; halving++)
        {
            var middle = (least + width) / 2;
            if (CountLines(middle) > lines) least = middle;
            else width = middle;
        }
        return width;
    }

    private int CountLines(float width)
    {
        var (lines, used) = (1, 0f);
        foreach (var (_, length, seen) in _words)
        {
            if (IsFull(used, seen, width)) (lines, used) = (lines + 1, 0);
            used += length;
        }
        return lines;
    }

    private static bool IsFull(float used, float next, float width) => used > 0 && used + next > width + .5f;

    private void EndLine()
    {
        if (_line.Count == 0) return;
        _line[^1] = _line[^1] with { Text = _line[^1].Text.TrimEnd() };
        _lines.Add(new(Join(_line)));
        _line.Clear();
    }

    // A word keeps the space behind it.
    private static IEnumerable<TextRun> Words(TextRun run)
    {
        if (run.Picture is not null) yield return run;
        for (var from = 0; from < run.Text.Length;)
        {
            var space = run.Text.IndexOf(' ', from);
            var to = space < 0 ? run.Text.Length : space + 1;
            yield return run with { Text = run.Text[from..to] };
            from = to;
        }
    }

    private static List<TextRun> Join(List<TextRun> words)
    {
        var joined = new List<TextRun>();
        foreach (var word in words)
            if (word.Picture is null && joined is [.., { Picture: null } last] && last.Colour == word.Colour)
                joined[^1] = last with { Text = last.Text + word.Text };
            else joined.Add(word);
        return joined;
    }

    private static RichText Shorten(RichText line, in TextStyle style, float width)
    {
        var (runs, left) = (new List<TextRun>(), width - style.Face.Measure(Dots, style.Size));
        foreach (var run in line.Runs)
        {
            var length = run.Measure(style);
            var cut = run.Text.Length;
            while (length > left && cut > 0) length = style.Face.Measure(run.Text.AsSpan(0, --cut), style.Size);
            if (length <= left) runs.Add(run with { Text = run.Text[..cut] });
            left -= length;
            if (cut < run.Text.Length || left < 0) break;
        }
        runs.Add(new(Dots, runs.Count > 0 ? runs[^1].Colour : null));
        return new(runs);
    }
}
