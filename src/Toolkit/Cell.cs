using System.Numerics;

namespace Brevane.Toolkit;

/// <summary>A cell of a grid: x to the right, y up.</summary>
public readonly record struct Cell(int X, int Y)
{
    public static implicit operator Vector2(Cell cell) => new(cell.X, cell.Y);

    public static Cell operator +(Cell one, Cell other) => new(one.X + other.X, one.Y + other.Y);

    public static Cell operator -(Cell one, Cell other) => new(one.X - other.X, one.Y - other.Y);

    public static Cell operator *(Cell cell, int times) => new(cell.X * times, cell.Y * times);

    /// <summary>The cell whose middle is nearest, when middles lie on whole coordinates.</summary>
    public static Cell Nearest(Vector2 place) => new((int)MathF.Round(place.X), (int)MathF.Round(place.Y));

    public override string ToString() => $"({X}, {Y})";
}
