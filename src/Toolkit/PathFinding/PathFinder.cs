namespace Brevane.Toolkit.PathFinding;

/// <summary>
/// Finds the cheapest way over the cells of a grid. A diagonal step needs both cells beside it free, so nobody cuts a corner.
/// It keeps its memory, so searching allocates nothing once it knows the size of the grid.
/// </summary>
public sealed class PathFinder
{
    public const int MoveStraightCost = 10, MoveDiagonalCost = 14;

    private const int None = -1;

    private static readonly Cell[] Steps = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1), new(1, 1), new(-1, -1), new(1, -1), new(-1, 1)];

    // The cheapest first, and of equal ones the one that was found first.
    private readonly PriorityQueue<int, (int Cost, int Found)> _open = new();
    private int[] _costs = [], _cameFrom = [];
    private bool[] _closed = [];

    /// <param name="isWalkable">Cell (x, y) has the place x + y × width. The start itself need not be walkable.</param>
    /// <param name="path">Takes the way, its end first and the start last. Without a way it stays as it is.</param>
    /// <param name="prefersDiagonals">Makes diagonal steps the cheap ones.</param>
    public bool Find(Cell start, Cell end, int width, ReadOnlySpan<bool> isWalkable, List<Cell> path, bool prefersDiagonals = false)
    {
        var height = isWalkable.Length / width;
        if (start == end || !IsInside(start, width, height) || !IsInside(end, width, height) || !isWalkable[IndexOf(end, width)]) return false;
        Forget(isWalkable.Length);
        Search(start, end, width, isWalkable, prefersDiagonals);
        if (_cameFrom[IndexOf(end, width)] == None) return false;
        path.Clear();
        for (var index = IndexOf(end, width); index != None; index = _cameFrom[index]) path.Add(new(index % width, index / width));
        return true;
    }

    public static int Cost(Cell from, Cell to, bool prefersDiagonals = false)
    {
        var (x, y) = (Math.Abs(from.X - to.X), Math.Abs(from.Y - to.Y));
        var (straight, diagonal) = prefersDiagonals ? (MoveDiagonalCost, MoveStraightCost) : (MoveStraightCost, MoveDiagonalCost);
        return Math.Min(x, y) * diagonal + Math.Abs(x - y) * straight;
    }

    private void Search(Cell start, Cell end, int width, ReadOnlySpan<bool> isWalkable, bool prefersDiagonals)
    {
        var found = 0;
        _costs[IndexOf(start, width)] = 0;
        _open.Enqueue(IndexOf(start, width), (0, found++));
        while (_open.TryDequeue(out var index, out _))
        {
            if (index == IndexOf(end, width)) return;
            if (_closed[index]) continue;
            _closed[index] = true;
            var cell = new Cell(index % width, index / width);
            foreach (var step in Steps)
            {
                if (!CanStep(cell, step, width, isWalkable)) continue;
                var next = IndexOf(cell + step, width);
                var cost = _costs[index] + Cost(default, step, prefersDiagonals);
                if (_closed[next] || cost >= _costs[next]) continue;
                (_costs[next], _cameFrom[next]) = (cost, index);
                _open.Enqueue(next, (cost + Cost(cell + step, end, prefersDiagonals), found++));
            }
        }
    }

    private static bool CanStep(Cell cell, Cell step, int width, ReadOnlySpan<bool> isWalkable) =>
        IsFree(cell + step, width, isWalkable)
        && (step.X == 0 || step.Y == 0
            || IsFree(new(cell.X + step.X, cell.Y), width, isWalkable) && IsFree(new(cell.X, cell.Y + step.Y), width, isWalkable));

    private static bool IsFree(Cell cell, int width, ReadOnlySpan<bool> isWalkable) =>
        IsInside(cell, width, isWalkable.Length / width) && isWalkable[IndexOf(cell, width)];

    private static bool IsInside(Cell cell, int width, int height) => cell.X >= 0 && cell.X < width && cell.Y >= 0 && cell.Y < height;

    private static int IndexOf(Cell cell, int width) => cell.X + cell.Y * width;

    private void Forget(int cells)
    {
        if (_costs.Length < cells) (_costs, _cameFrom, _closed) = (new int[cells], new int[cells], new bool[cells]);
        _costs.AsSpan().Fill(int.MaxValue);
        _cameFrom.AsSpan().Fill(None);
        _closed.AsSpan().Clear();
        _open.Clear();
    }
}
