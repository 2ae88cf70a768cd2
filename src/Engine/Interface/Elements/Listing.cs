using System.Numerics;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>A list or grid: puts its children into cells, one after the other, and scrolls when they are too many.</summary>
public sealed class Listing(ElementKit kit, bool isGrid) : ScrollArea(kit)
{
    /// <summary>Seconds from one entry to the next, where they pop in.</summary>
    public const float PopEvery = .06f;

    private const float PopTime = .15f, PopOver = 1.15f;

    private bool _isAcross, _isCentred, _fits, _pops, _cuts = true;
    private float _sinceFilled;
    private int? _columns;

    /// <summary>Size of a cell; a width of 0 is that of the list.</summary>
    public Vector2 Cell { get; set; }

    public Vector2 Gap { get; set; }

    /// <summary>The template of its entries.</summary>
    public string Entry { get; set; } = "";

    protected override bool Cuts => _cuts && base.Cuts;

    public Piece Add() => SceneObject.Create(Entry).Get<Piece>();

    /// <summary>Takes all entries out at once.</summary>
    public void Clear()
    {
        for (var index = SceneObject.Children.Count - 1; index >= 0; index--)
        {
            SceneObject.Children[index].IsActive = false;
            SceneObject.Children[index].Destroy();
        }
    }

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "piece": Entry = "Pieces/" + value; break;
            case "cell": Cell = VectorOf(value); break;
            case "gap": Gap = VectorOf(value); break;
            case "columns": _columns = value is float columns ? (int)columns : null; break;
            case "across": _isAcross = value is not null; break;
            case "align": _isCentred = value is "center"; break;
            case "fits": _fits = value is not null; break;
            case "pops": _pops = value is not null; break;
            case "clip": _cuts = value is not 0f; break;
            default: base.Take(property, value); break;
        }
    }

    protected override void ArrangeScrolled(in Frame inner)
    {
        var (cell, gap) = (Cell with { X = Cell.X > 0 ? Cell.X : inner.Size.X }, Gap);
        var count = 0;
        _sinceFilled = SceneObject.Children.Count > 0 ? _sinceFilled + Canvas.Step : 0;
        for (var index = 0; index < SceneObject.Children.Count; index++)
            if (Find(SceneObject.Children[index]) is not null) count++;
        var columns = Columns(cell, inner.Size.X, count);
        if (_fits)
        {
            (columns, var share) = Fit(count, cell, gap, inner.Size);
            (cell, gap) = (cell * share, gap * share);
        }
        var rows = (count + columns - 1) / Math.Max(1, columns);
        Extent = new Vector2(Math.Min(columns, count), rows) * (cell + gap) - gap;
        for (int index = 0, place = 0; index < SceneObject.Children.Count; index++)
        {
            if (Find(SceneObject.Children[index]) is not { } child) continue;
            var (row, column) = (place / columns, place % columns);
            var inRow = Math.Min(columns, count - row * columns);
            var start = _isCentred ? MathF.Max(0, (inner.Size.X - inRow * (cell.X + gap.X) + gap.X) / 2) : 0;
            if (_pops) child.Press(0, ScaleOf(place));
            child.Arrange(new(start + column * (cell.X + gap.X), row * (cell.Y + gap.Y), cell.X, cell.Y), inner);
            place++;
        }
    }

    /// <summary>Entries that pop in come one after the other, each a little too large at first.</summary>
    private float ScaleOf(int place)
    {
        var share = Math.Clamp((_sinceFilled - place * PopEvery) / PopTime, 0, 1);
        return share < .7f ? share / .7f * PopOver : PopOver + (1 - PopOver) * (share - .7f) / .3f;
    }

    private int Columns(Vector2 cell, float width, int count) =>
        _columns ?? (isGrid ? Math.Max(1, (int)((width + Gap.X + .5f) / (cell.X + Gap.X))) : _isAcross ? Math.Max(1, count) : 1);

    /// <summary>The rows in which the entries are largest, but never larger than they are.</summary>
    private static (int Columns, float Share) Fit(int count, Vector2 cell, Vector2 gap, Vector2 room)
    {
        var best = (Columns: Math.Max(1, count), Share: 0f);
        for (var rows = 1; rows <= count && best.Share < 1; rows++)
        {
            var columns = (count + rows - 1) / rows;
            var (width, height) = (columns * (cell.X + gap.X) - gap.X, rows * (cell.Y + gap.Y) - gap.Y);
            var share = MathF.Min(1, MathF.Min(room.X / width, room.Y / height));
            if (share > best.Share) best = (columns, share);
        }
        return best;
    }

    private static Vector2 VectorOf(object? value) => value is float[] pair ? new(pair[0], pair[1]) : default;
}
