using Brevane.Toolkit.PathFinding;

namespace Brevane.Tarnwick.LevelGeneration;

internal interface IPathfinder
{
    /// <summary>The way of somebody who walks, its end first and the start last. Enemies ask the frame's own search instead.</summary>
    IReadOnlyList<Cell> FindPath(Cell startPosition, Cell endPosition, ILevelGrid levelGrid);
}

internal sealed class Pathfinder : IPathfinder
{
    public IReadOnlyList<Cell> FindPath(Cell startPosition, Cell endPosition, ILevelGrid levelGrid)
    {
        var isWalkable = new bool[levelGrid.Width * levelGrid.Height];
        levelGrid.MapWays(isWalkable, isFlying: false, isIgnoreTraps: false);
        return new PathFinderCompiled(startPosition, endPosition, levelGrid.Width, isWalkable).Execute();
    }
}
