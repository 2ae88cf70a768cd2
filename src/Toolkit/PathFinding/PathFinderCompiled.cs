namespace Brevane.Toolkit.PathFinding;

/// <summary>One search that is done at once, without keeping anything for the next.</summary>
/// <param name="IsWalkable">Cell (x, y) has the place x + y × width.</param>
public readonly record struct PathFinderCompiled(Cell StartPosition, Cell EndPosition, int Width, bool[] IsWalkable)
{
    /// <returns>The way, its end first and the start last. Empty if there is none.</returns>
    public IReadOnlyList<Cell> Execute()
    {
        var path = new List<Cell>();
        new PathFinder().Find(StartPosition, EndPosition, Width, IsWalkable, path);
        return path;
    }
}
