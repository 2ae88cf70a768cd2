using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>
/// The squares between the middles of four cells. One can walk on a square as soon as one of its corners is no wall, since walls end
/// half-way through their cells, as they are drawn.
/// </summary>
internal sealed class SolidCells(LevelMatrixContainer matrix)
{
    public bool IsSolid(int x, int y) => !IsOpen(x, y) && !IsOpen(x + 1, y) && !IsOpen(x, y + 1) && !IsOpen(x + 1, y + 1);

    /// <summary>Whether one can walk at the middle of a cell, where four squares meet.</summary>
    public bool IsOpen(int x, int y) => matrix[x, y] is GridNodeType.Floor or GridNodeType.Trap;
}
