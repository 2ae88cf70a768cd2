using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Finds blocks of walls with nothing inside. Without a roof they would look like pits.</summary>
internal static class WallBlocks
{
    private static readonly Cell[] Steps = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];

    public static IEnumerable<Rect> RoofsIn(LevelMatrixContainer matrix)
    {
        var seen = new HashSet<Cell>();
        foreach (var cell in matrix.Cells)
        {
            if (matrix[cell] != GridNodeType.None || seen.Contains(cell)) continue;
            var hole = HoleAt(cell, matrix, seen);
            if (!hole.Any(inside => IsAtRim(inside, matrix))) yield return RoofOver(hole);
        }
    }

    private static List<Cell> HoleAt(Cell start, LevelMatrixContainer matrix, HashSet<Cell> seen)
    {
        var hole = new List<Cell> { start };
        seen.Add(start);
        for (var index = 0; index < hole.Count; index++)
            foreach (var step in Steps)
                if (matrix[hole[index] + step] == GridNodeType.None && seen.Add(hole[index] + step)) hole.Add(hole[index] + step);
        return hole;
    }

    private static bool IsAtRim(Cell cell, LevelMatrixContainer matrix) =>
        cell.X == matrix.Minimum.X || cell.Y == matrix.Minimum.Y
        || cell.X == matrix.Minimum.X + matrix.Width - 1 || cell.Y == matrix.Minimum.Y + matrix.Height - 1;

    /// <summary>From the top of the wall that faces us to that of the one behind it.</summary>
    private static Rect RoofOver(List<Cell> hole)
    {
        var (left, bottom) = (hole.Min(cell => cell.X) - .5f, hole.Min(cell => cell.Y) + 1f);
        return new Rect(left, bottom, hole.Max(cell => cell.X) + .5f - left, hole.Max(cell => cell.Y) + 1f - bottom).Grow(.47f);
    }
}
