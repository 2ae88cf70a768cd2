using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Where flower beds lie in a garden: along some of the walls, away from paths. A wall below the floor would hide them.</summary>
internal static class FlowerBeds
{
    private const int Length = 5, WallsForOne = 2, FromPath = 2;

    public static HashSet<Cell> Of(LevelMatrixContainer matrix, IReadOnlySet<Cell> paths) =>
        [.. matrix.Cells.Where(cell => matrix[cell] == GridNodeType.Wall && matrix[cell.X, cell.Y + 1] != GridNodeType.Floor && IsPlanted(cell) && !IsBeside(paths, cell))];

    /// <summary>Walls that lie together are planted together, also around a corner.</summary>
    private static bool IsPlanted(Cell cell) => TileVariety.DiceOf(new(cell.X / Length, cell.Y / Length)) % WallsForOne == 0;

    private static bool IsBeside(IReadOnlySet<Cell> paths, Cell cell)
    {
        for (var x = -FromPath; x <= FromPath; x++)
            for (var y = -FromPath; y <= FromPath; y++)
                if (paths.Contains(cell + new Cell(x, y))) return true;
        return false;
    }
}
