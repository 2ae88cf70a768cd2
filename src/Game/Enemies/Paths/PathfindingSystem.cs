using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Toolkit;
using Brevane.Toolkit.PathFinding;

namespace Brevane.Tarnwick.Enemies.Paths;

/// <summary>Finds the paths that enemies ask for. A request is served once: without a way the enemy keeps its old path.</summary>
public sealed class PathfindingSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private readonly Query _asking =
        Query.All<EnemyTag, PathfindingParams, PathPosition, PathfinderHelper, PathfindingParameters, NearestTarget>().None<InActiveTag>();

    private readonly PathFinder _finder = new();
    private readonly List<Cell> _path = [];
    private bool[] _isWalkable = [];

    protected override void Update()
    {
        foreach (var enemy in _asking)
        {
            if (grids.TryGetGrid(enemy, out var grid) && grids.EnemiesGrids.TryGetValue(enemy.Read<RoomInstanceId>(), out var holders))
                Find(enemy, grid, holders);
            enemy.Remove<PathfindingParams>();
        }
    }

    private void Find(Entity enemy, ILevelGrid grid, IEnemiesGrid holders)
    {
        var request = enemy.Read<PathfindingParams>();
        MapFor(enemy, grid, holders);
        var map = _isWalkable.AsSpan(0, grid.Width * grid.Height);
        if (!_finder.Find(request.StartPosition, request.EndPosition, grid.Width, map, _path, request.IsDiagonalMovePreferable)) return;
        var path = enemy.Buffer<PathPosition>();
        path.Clear();
        foreach (var cell in _path) path.Add(new(cell));
        enemy.Write<PathfinderHelper>().PathIndex = path.Count - 1;
    }

    private void MapFor(Entity enemy, ILevelGrid grid, IEnemiesGrid holders)
    {
        if (_isWalkable.Length < grid.Width * grid.Height) _isWalkable = new bool[grid.Width * grid.Height];
        var (id, walker) = (enemy.Read<InstanceId>(), enemy.Read<PathfindingParameters>());
        for (var y = 0; y < grid.Height; y++)
            for (var x = 0; x < grid.Width; x++)
                _isWalkable[x + y * grid.Width] =
                    CanCross(grid.GetNode(x, y), walker) && places.IsValidPosition(holders, id, new(x, y));
        if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target || walker.IsIgnorePlayer) return;
        var under = grid.GetXy(target.CurrentPosition);
        if (grid.GetNode(under.X, under.Y) is not null) _isWalkable[under.X + under.Y * grid.Width] = false;
    }

    private static bool CanCross(IGridNode? node, in PathfindingParameters walker) =>
        walker.IsFlying ? node is { NodeType: not (GridNodeType.None or GridNodeType.Wall) }
            : node is { IsWalkable: true } && (walker.IsIgnoreTraps || node.NodeType != GridNodeType.Trap);
}
