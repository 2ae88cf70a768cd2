using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Where rings and glows at people's feet may lie: on the floor, but on no wall and over no pit.</summary>
internal static class FloorMask
{
    /// <summary>One rectangle for each unbroken row of floor. Rows are half a unit high: walls end between cells, pits in the middle between them.</summary>
    public static IEnumerable<Rect> RowsOf(LevelMatrixContainer matrix, SolidCells solid)
    {
        var (first, last) = (matrix.Minimum * 2, (matrix.Minimum + new Cell(matrix.Width, matrix.Height)) * 2);
        for (var y = first.Y; y < last.Y; y++)
        {
            var left = first.X;
            for (var x = left; x <= last.X; x++)
            {
                if (IsFloor(x, y)) continue;
                if (x > left) yield return new(left / 2f, y / 2f, (x - left) / 2f, .5f);
                left = x + 1;
            }
        }

        bool IsFloor(int x, int y) => !solid.IsSolid(x >> 1, y >> 1) && matrix[(x + 1) >> 1, (y + 1) >> 1] != GridNodeType.Trap;
    }
}
