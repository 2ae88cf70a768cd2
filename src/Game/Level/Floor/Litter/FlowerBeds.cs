using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Where flower beds lie in a garden: along some of the walls, away from paths. A wall below the floor would hide them.</summary>
internal static class FlowerBeds
{
    private const int Length = 5, WallsForOne = 2, FromPath = 2, Shortest = 3;

    private static readonly Cell Below = new(0, -1), Left = new(-1, 0), Right = new(1, 0);

    private static readonly Cell[] Sides = [Below, Left, Right, new(0, 1)];

    /// <summary>In straight rows. One around the corner of a hedge would stick out from behind it, and a shorter one looks like a scrap.</summary>
    public static HashSet<Cell> Of(LevelMatrixContainer matrix, IReadOnlySet<Cell> paths)
    {
        HashSet<Cell> planted = [.. matrix.Cells.Where(cell => matrix[cell] == GridNodeType.Wall && IsPlanted(cell) && !IsBeside(paths, cell))];
        HashSet<Cell> rows = [.. Rows(Below, Right), .. Rows(Left, Below), .. Rows(Right, Below)];
        rows.UnionWith(planted.Where(IsBetweenRows).ToArray());
        return rows;

        IEnumerable<Cell> Rows(Cell floor, Cell along)
        {
            var straight = planted.Where(cell => Sides.All(side => IsFloor(cell + side) == (side == floor))).ToHashSet();
            return straight.Where(cell => 1 + LengthOf(straight, cell, along) + LengthOf(straight, cell, default(Cell) - along) >= Shortest);
        }

        // In the corner of a room, where both walls have one.
        bool IsBetweenRows(Cell cell) => !Sides.Any(side => IsFloor(cell + side)) && rows.Contains(cell + Below) && (rows.Contains(cell + Left) || rows.Contains(cell + Right));

        bool IsFloor(Cell cell) => matrix[cell] == GridNodeType.Floor;
    }

    private static int LengthOf(HashSet<Cell> row, Cell from, Cell step)
    {
        var length = 0;
        while (row.Contains(from += step)) length++;
        return length;
    }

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
