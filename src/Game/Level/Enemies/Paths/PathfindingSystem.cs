/*
 * Serves PathfindingParams requests by filling the enemy's PathPosition buffer, which
 * PathGridUpdateSystem then walks. For each enemy, MapFor marks the open cells in _isWalkable,
 * TryFind or ClimbOut fills _path, and Find copies that to the enemy. Both collections are shared
 * by all requests, so the map must be built before the search and the path copied before the next
 * enemy's turn.
 */
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Toolkit.PathFinding;

namespace Brevane.Tarnwick.Enemies.Paths;

/// <summary>Finds the paths that enemies ask for. A request is served once: without a way the enemy steps aside, so that others can pass.</summary>
internal sealed class PathfindingSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private const float Aside = 2;

    private readonly Query _asking =
        Query.All<EnemyTag, PathfindingParams, PathPosition, PathfinderHelper, PathfindingParameters, NearestTarget>().None<InActiveTag>();

    private readonly PathFinder _finder = new();
    private readonly List<Cell> _path = [];
    /// <summary>
    /// Only grows, so it may be longer than the current grid needs. TryFind therefore passes on
    /// just the first Width * Height entries.
    /// </summary>
    private bool[] _isWalkable = [];

    protected override void Update()
    {
        foreach (var enemy in _asking)
        {
            if (grids.TryGetGrids(enemy, out var grid, out var holders)) Find(enemy, grid, holders);
            // Goes even if there was no grid: UnitMoveOrderSystem skips enemies that still have a
            // request, so one left behind would block the next.
            enemy.Remove<PathfindingParams>();
        }
    }

    private void Find(Entity enemy, ILevelGrid grid, IEnemiesGrid holders)
    {
        var request = enemy.Read<PathfindingParams>();
        // The second search runs only if the first fails, on the same map but with a place to step
        // aside to as its end.
        if (!MapFor(enemy, request.StartPosition, grid, holders)) ClimbOut(enemy, grid);
        else if (!TryFind(request, grid) && !TryFind(request with { EndPosition = StepAside(enemy, grid) }, grid))
        {
            // Returns before the buffer is touched, so the former path and index stay as they are.
            enemy.LookForAWaySoon(Time.Now);
            return;
        }
        var path = enemy.Buffer<PathPosition>();
        path.Clear();
        foreach (var cell in _path) path.Add(new(cell));
        // Paths are walked from the last entry down to 0, which is the goal: five cells start at
        // index 4, the single cell of ClimbOut at 0, and an empty path gives -1, no path.
        enemy.Write<PathfinderHelper>().PathIndex = path.Count - 1;
    }

    /// <summary>Whoever has been pushed into a pit or against a wall goes straight to where it can stand, since no way begins there.</summary>
    private void ClimbOut(Entity enemy, ILevelGrid grid)
    {
        _path.Clear();
        _path.Add(grid.GetXy(places.GetStandingPlace(grid, enemy.WorldPosition(), isIgnoreTraps: false)));
    }

    private bool TryFind(in PathfindingParams request, ILevelGrid grid) => _finder.Find(
        request.StartPosition, request.EndPosition, grid.Width, _isWalkable.AsSpan(0, grid.Width * grid.Height), _path, request.IsDiagonalMovePreferable);

    private Cell StepAside(Entity enemy, ILevelGrid grid) => places.GetNearestWalkableGridPositionByDistance(grid, enemy.WorldPosition(), Aside);

    /// <returns>Whether it stands where a way can begin.</returns>
    private bool MapFor(Entity enemy, Cell start, ILevelGrid grid, IEnemiesGrid holders)
    {
        if (_isWalkable.Length < grid.Width * grid.Height) _isWalkable = new bool[grid.Width * grid.Height];
        var walker = enemy.Read<PathfindingParameters>();
        grid.MapWays(_isWalkable, walker.IsFlying, walker.IsIgnoreTraps);
        // Must be read before held cells and the target's cell are closed: only the ground decides
        // whether a way can begin, not who stands there.
        var canBegin = IsFree(start);
        holders.CloseHeld(_isWalkable, enemy.Read<InstanceId>().Value);
        if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target || walker.IsIgnorePlayer) return canBegin;
        var under = grid.GetXy(target.CurrentPosition);
        // Closes the target's cell so that paths lead around it. Cells lie row by row: (3, 2) in a
        // grid 10 wide is entry 23. The null check keeps places off the grid from being used as an
        // index.
        if (grid.GetNode(under.X, under.Y) is not null) _isWalkable[under.X + under.Y * grid.Width] = false;
        return canBegin;

        bool IsFree(Cell cell) => grid.GetNode(cell.X, cell.Y) is not null && _isWalkable[cell.X + cell.Y * grid.Width];
    }
}
