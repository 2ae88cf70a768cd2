using System.Numerics;

namespace Brevane.Tarnwick.Data.Levels;

/// <summary>What lies on each cell of a room or floor. Cells have their middle on whole coordinates.</summary>
/// <param name="minimum">The lower left cell.</param>
public sealed class LevelMatrixContainer(Cell minimum, int width, int height)
{
    /// <summary>Stands for all that lies beyond the matrix.</summary>
    public const GridNodeType Outside = (GridNodeType)(-1);

    private readonly GridNodeType[] _cells = new GridNodeType[width * height];

    public Cell Minimum => minimum;

    public int Width => width;

    public int Height => height;

    /// <summary>Row by row from below.</summary>
    public IEnumerable<Cell> Cells
    {
        get
        {
            // A query would be compiled only as the first floor is built, and floors go through all their cells a dozen times.
            for (var y = 0; y < height; y++)
                for (var x = 0; x < width; x++) yield return minimum + new Cell(x, y);
        }
    }

    public GridNodeType this[Cell place]
    {
        get => Holds(place) ? _cells[IndexOf(place)] : Outside;
        set => _cells[IndexOf(place)] = value;
    }

    public GridNodeType this[int x, int y] => this[new Cell(x, y)];

    /// <summary>Where the lower left node of a grid with that cell size has its middle.</summary>
    public Vector2 GetOffset(float cellSize) => cellSize < 1 ? minimum + new Vector2(.25f) : minimum;

    /// <summary>Nothing beside floor becomes wall.</summary>
    public void CloseBorders()
    {
        foreach (var cell in Cells)
            if (this[cell] == GridNodeType.None && IsBesideFloor(cell)) this[cell] = GridNodeType.Wall;
    }

    private bool IsBesideFloor(Cell cell)
    {
        for (var x = -1; x <= 1; x++)
            for (var y = -1; y <= 1; y++)
                if (this[cell.X + x, cell.Y + y] == GridNodeType.Floor) return true;
        return false;
    }

    private bool Holds(Cell place) => (uint)(place.X - minimum.X) < width && (uint)(place.Y - minimum.Y) < height;

    private int IndexOf(Cell place) => place.X - minimum.X + (place.Y - minimum.Y) * width;
}
