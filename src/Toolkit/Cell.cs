namespace Brevane.Toolkit;

/// <summary>A cell of a grid: x to the right, y up.</summary>
public readonly record struct Cell(int X, int Y)
{
    public static Cell operator +(Cell one, Cell other) => new(one.X + other.X, one.Y + other.Y);

    public static Cell operator -(Cell one, Cell other) => new(one.X - other.X, one.Y - other.Y);

    public override string ToString() => $"({X}, {Y})";
}
