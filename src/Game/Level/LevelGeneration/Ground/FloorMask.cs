using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Where rings and glows at people's feet may lie: on the floor, but on no wall.</summary>
internal static class FloorMask
{
    /// <summary>One rectangle for each unbroken row of floor.</summary>
    public static IEnumerable<Rect> RowsOf(LevelMatrixContainer matrix, SolidCells solid)
    {
        for (var y = matrix.Minimum.Y; y < matrix.Minimum.Y + matrix.Height; y++)
        {
            var left = matrix.Minimum.X;
            for (var x = left; x <= matrix.Minimum.X + matrix.Width; x++)
            {
                if (!solid.IsSolid(x, y)) continue;
                if (x > left) yield return new(left, y, x - left, 1);
                left = x + 1;
            }
        }
    }
}
