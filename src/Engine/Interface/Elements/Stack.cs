using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

public enum StackWay { Column, Row, Grid }

/// <summary>Puts its children one after the other, each as large as it wishes, and stays in the middle of its place.</summary>
public sealed class Stack(StackWay way) : Element
{
    /// <summary>Pixels between two children.</summary>
    public Vector2 Spacing { get; set; }

    /// <summary>Size of the cells of a grid.</summary>
    public Vector2 Cell { get; set; }

    /// <summary>Pixels between the edge and the children.</summary>
    public Vector2 Padding { get; set; }

    /// <summary>It is never narrower, even if its children need less.</summary>
    public float Least { get; set; }

    /// <summary>Whether it is as large as its children need, and not as its place.</summary>
    public bool Fits { get; set; }

    /// <summary>Is as large as its place instead of its children, without an edge.</summary>
    public void TakeWholeScreen()
    {
        (Fits, Padding) = (false, default);
        Fill();
    }

    internal override Rect PlaceIn(Vector2 room)
    {
        var place = base.PlaceIn(room);
        if (!Fits) return place;
        var size = Measure(place.Width);
        return Rect.Around(place.Centre, MathF.Max(size.X, Least), size.Y);
    }

    internal override Vector2 Measure(float width)
    {
        var (inner, size, count) = (width - 2 * Padding.X, Vector2.Zero, 0);
        for (var index = 0; index < SceneObject.Children.Count; index++)
        {
            if (Find(SceneObject.Children[index]) is not { IsFree: false } child) continue;
            var wish = way == StackWay.Grid ? Cell : child.Measure(inner);
            size = way == StackWay.Column ? new(MathF.Max(size.X, wish.X), size.Y + wish.Y) : new(size.X + wish.X, MathF.Max(size.Y, wish.Y));
            count++;
        }
        if (way == StackWay.Grid) size = GridSize(inner, Math.Max(1, count));
        else if (count > 0) size += (count - 1) * (way == StackWay.Column ? Spacing with { X = 0 } : Spacing with { Y = 0 });
        return Vector2.Max(size + 2 * Padding, Wish);
    }

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "spacing": Spacing = new(value as float? ?? 0); break;
            case "padding" when value is float[] pair: Padding = new(pair[0], pair[1]); break;
            case "fits": Fits = value is not null; break;
            case "least" when value is float least: Least = least; break;
            default: base.Take(property, value); break;
        }
    }

    protected override void ArrangeContent(in Frame inner)
    {
        var room = inner.Size - 2 * Padding;
        var needed = Measure(inner.Size.X) - 2 * Padding;
        var pen = Padding + (way == StackWay.Column ? new(0, (room.Y - needed.Y) / 2) : new Vector2((room.X - needed.X) / 2, 0));
        var start = pen.X;
        for (var index = 0; index < SceneObject.Children.Count; index++)
        {
            if (Find(SceneObject.Children[index]) is not { } child) continue;
            if (child.IsFree || !Fits && child.Anchor == Anchor.Fill)
            {
                child.Arrange(child.PlaceIn(inner.Size), inner);
                continue;
            }
            var size = way == StackWay.Grid ? Cell : child.Measure(room.X);
            if (way == StackWay.Column)
            {
                child.Arrange(new(Padding.X + (room.X - size.X) / 2, pen.Y, size.X, size.Y), inner);
                pen.Y += size.Y + Spacing.Y;
                continue;
            }
            if (way == StackWay.Grid && pen.X + size.X > Padding.X + room.X + .5f) pen = new(start, pen.Y + Cell.Y + Spacing.Y);
            child.Arrange(new(pen.X, way == StackWay.Row ? Padding.Y + (room.Y - size.Y) / 2 : pen.Y, size.X, size.Y), inner);
            pen.X += size.X + Spacing.X;
        }
    }

    private Vector2 GridSize(float width, int count)
    {
        var columns = Math.Clamp((int)((width + Spacing.X) / (Cell.X + Spacing.X)), 1, count);
        return new Vector2(columns, (count + columns - 1) / columns) * (Cell + Spacing) - Spacing;
    }
}
