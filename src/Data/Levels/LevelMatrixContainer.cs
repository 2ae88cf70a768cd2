using System.Numerics;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Data.Levels;

/// <summary>What lies on each cell of a room. Cells have their middle on whole coordinates; the lower left one lies at the minimum.</summary>
public sealed class LevelMatrixContainer(int width, int height)
{
    /// <summary>Stands for all that lies beyond the matrix.</summary>
    public const GridNodeType Outside = (GridNodeType)(-1);

    private readonly GridNodeType[] _cells = new GridNodeType[width * height];

    /// <summary>A room's drawing begins at the origin, and a ring of nothing lies around it.</summary>
    public static Cell Minimum { get; } = new(-1, -1);

    public int Width => width;

    public int Height => height;

    /// <summary>All cells as the room sees them, row by row from below.</summary>
    public IEnumerable<Cell> Cells =>
        from y in Enumerable.Range(Minimum.Y, height) from x in Enumerable.Range(Minimum.X, width) select new Cell(x, y);

    /// <summary>By the place of the cell in the room.</summary>
    public GridNodeType this[Cell place]
    {
        get => Holds(place) ? _cells[IndexOf(place)] : Outside;
        set => _cells[IndexOf(place)] = value;
    }

    public GridNodeType this[int x, int y] => this[new Cell(x, y)];

    /// <summary>Where the lower left node of a grid with that cell size has its middle.</summary>
    public static Vector2 GetOffset(float cellSize) => cellSize < 1 ? Minimum + new Vector2(.25f) : Minimum;

    private bool Holds(Cell place) => (uint)(place.X - Minimum.X) < width && (uint)(place.Y - Minimum.Y) < height;

    private int IndexOf(Cell place) => place.X - Minimum.X + (place.Y - Minimum.Y) * width;
}
