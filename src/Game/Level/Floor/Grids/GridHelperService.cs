using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

internal sealed class GridHelperService(IRandomProvider chance) : IGridHelperService
{
    private const int TriesPerRing = 10, NearRadius = 3, Rim = 5;

    private RandomState _random = chance.GetEcsRandom();

    public Cell GetNearestWalkableGridPositionForDistantAttack(
        ILevelGrid levelGrid, Vector2 targetWorldPosition, Vector2 enemyPosition, Vector2 attackPositionOffset, int attackDistance)
    {
        var (target, nearest, nearestDistance) = (Cell.Nearest(targetWorldPosition), targetWorldPosition, float.PositiveInfinity);
        for (var x = 1; x < attackDistance; x++)
            for (var y = 1; y < attackDistance; y++)
            {
                if (x * x + y * y > attackDistance * attackDistance) continue;
                Try(new(x, y));
                Try(new(-x, y));
                Try(new(x, -y));
                Try(new(-x, -y));
            }
        return levelGrid.GetXy(nearest);

        void Try(Cell step)
        {
            Vector2 place = target + step;
            var distance = Vector2.DistanceSquared(place, enemyPosition);
            if (distance >= nearestDistance || levelGrid.GetNode(place) is not { IsWalkable: true }) return;
            if (IsWalkableDirectPath(targetWorldPosition, place + attackPositionOffset, levelGrid)) (nearest, nearestDistance) = (place, distance);
        }
    }

    public Cell GetNearestWalkableGridPositionForNeighborAttack(ILevelGrid levelGrid, Vector2 targetPosition) =>
        levelGrid.GetXy(SearchInwards(levelGrid, targetPosition, 1));

    public Cell GetNearestWalkableGridPositionForNeighborAttackCooldown(ILevelGrid levelGrid, Vector2 targetPosition) =>
        levelGrid.GetXy(SearchInwards(levelGrid, targetPosition, 5));

    public Cell GetNearestWalkableGridPositionByDistance(
        ILevelGrid levelGrid, Vector2 position, float distance, float minAngle, float maxAngle, bool isIgnoreTraps) =>
        levelGrid.GetXy(SearchInwards(levelGrid, position, (int)MathF.Abs(MathF.Ceiling(distance)), minAngle, maxAngle, isIgnoreTraps));

    public Vector2 GetNearestWalkableWorldPositionByDistance(
        ILevelGrid levelGrid, Vector2 position, float distance, float minAngle, float maxAngle, bool isIgnoreTraps)
    {
        var found = SearchInwards(levelGrid, position, RadiusOf(distance), minAngle, maxAngle, isIgnoreTraps);
        return found == position ? position : levelGrid.GetCellCenterWorldPosition(found);
    }

    public Cell GetNearestWalkableGridPositionNearWalls(
        ILevelGrid levelGrid, Vector2 position, float positionSearchDistance, float maxWallDistance,
        float minAngle, float maxAngle, bool isIgnoreTraps)
    {
        Vector2? last = null;
        for (var radius = RadiusOf(positionSearchDistance); radius > 0; radius--)
            for (var tries = 0; tries < TriesPerRing; tries++)
            {
                var place = DrawPlace(position, radius, minAngle, maxAngle);
                if (!IsFree(levelGrid.GetNode(place), isIgnoreTraps)) continue;
                last = levelGrid.GetCellCenterWorldPosition(place);
                if (NearestWall(levelGrid, last.Value) is { } wall && Vector2.DistanceSquared(wall, last.Value) <= maxWallDistance)
                    return levelGrid.GetXy(last.Value);
            }
        return levelGrid.GetXy(last ?? NearestWall(levelGrid, position) ?? position);
    }

    public Vector2 GetNearestWalkableCellWorldPosition(
        ILevelGrid levelGrid, Vector2 position, float offset, float minAngle, float maxAngle, bool isIgnoreTraps)
    {
        for (var radius = offset; radius < NearRadius; radius++)
            if (SearchRing(levelGrid, position, radius, minAngle, maxAngle, isIgnoreTraps) is { } found)
                return levelGrid.GetCellCenterWorldPosition(found);
        return position;
    }

    public Vector2 GetStandingPlace(ILevelGrid levelGrid, Vector2 position, bool isIgnoreTraps)
    {
        if (IsFree(levelGrid.GetNode(position), isIgnoreTraps)) return position;
        var (nearest, nearestDistance) = (position, float.PositiveInfinity);
        for (var x = 0; x < levelGrid.Width; x++)
            for (var y = 0; y < levelGrid.Height; y++)
            {
                if (!IsFree(levelGrid.GetNode(x, y), isIgnoreTraps)) continue;
                var place = levelGrid.GetWorldPosition(x, y);
                var distance = Vector2.DistanceSquared(place, position);
                if (distance < nearestDistance) (nearest, nearestDistance) = (place, distance);
            }
        return nearest;
    }

    public bool IsWalkableDirectPath(Vector2 playerWorldPosition, Vector2 currentAttackPosition, ILevelGrid levelGrid)
    {
        var way = new SampledWay(playerWorldPosition, currentAttackPosition);
        for (var index = 0; index <= way.Last; index++)
            if (levelGrid.GetNode(way[index]) is { IsWalkable: false }) return false;
        return true;
    }

    public ILevelGrid? GetNearestGrid(IEnumerable<ILevelGrid> levelGrids, Vector2 position)
    {
        foreach (var grid in levelGrids)
            if (grid.Contains(position)) return grid;
        return null;
    }

    public bool IsValidPosition(IEnemiesGrid enemiesGrid, int instanceId, Cell targetPathPosition)
    {
        var holder = enemiesGrid.GetValue(targetPathPosition.X, targetPathPosition.Y);
        return holder == 0 || holder == instanceId;
    }

    public Vector2 GetRandomPositions(ILevelGrid levelGrid, bool isIgnoreTraps)
    {
        var x = _random.NextInt(Rim, levelGrid.Width - Rim);
        var place = levelGrid.GetWorldPosition(x, _random.NextInt(Rim, levelGrid.Height - Rim));
        // Beside a room that is no rectangle there may be no free place so near.
        return GetStandingPlace(levelGrid, GetNearestWalkableWorldPositionByDistance(levelGrid, place, 3, 0, 360, isIgnoreTraps), isIgnoreTraps);
    }

    public bool CanUseShift(
        Vector2 playerWorldPosition, Vector2 targetPosition, ILevelGrid? startPositionLevelGrid, ILevelGrid? endPositionLevelGrid)
    {
        var way = new SampledWay(playerWorldPosition, targetPosition);
        var canStop = false;
        for (var index = 1; index <= way.Last; index++)
        {
            Vector2 place = Cell.Nearest(way[index]);
            var node = startPositionLevelGrid?.GetNode(place) ?? endPositionLevelGrid?.GetNode(place);
            if (node is null || Stops(node.NodeType)) break;
            canStop = node.IsWalkable;
        }
        return canStop;
    }

    public Vector2 GetDashAttackStopPoint(Vector2 startPosition, Vector2 targetPosition, ILevelGrid? levelGrid, bool isIgnoreTraps)
    {
        var way = new SampledWay(startPosition, targetPosition);
        for (var index = way.Last; index >= 0; index--)
            if (CanStopAt(Cell.Nearest(way[index])) && CanStopAt(way[index])) return way[index];   // either may lie in a wall beside the other
        return Vector2.Zero;

        bool CanStopAt(Vector2 place) => levelGrid?.GetNode(place) is { } node && !Stops(node.NodeType) && IsFree(node, isIgnoreTraps);
    }

    private static bool Stops(GridNodeType type) => type is GridNodeType.Wall or GridNodeType.Props or GridNodeType.Corridor;

    private static bool IsFree(IGridNode? node, bool ignoresTraps) =>
        node is { IsWalkable: true } && (ignoresTraps || node.NodeType is not (GridNodeType.Trap or GridNodeType.UnWalkableTrap));

    private static int RadiusOf(float distance) => (int)MathF.Abs(MathF.Round(distance));

    private static Vector2? NearestWall(ILevelGrid grid, Vector2 position)
    {
        var (nearest, nearestDistance) = ((Vector2?)null, float.PositiveInfinity);
        foreach (var wall in grid.WallsGridList)
        {
            var place = grid.GetWorldPosition(wall.Coords.X, wall.Coords.Y);
            var distance = Vector2.DistanceSquared(place, position);
            if (distance < nearestDistance) (nearest, nearestDistance) = (place, distance);
        }
        return nearest;
    }

    private Vector2 SearchInwards(
        ILevelGrid grid, Vector2 position, int radius, float minAngle = 0, float maxAngle = 360, bool ignoresTraps = false)
    {
        for (; radius > 0; radius--)
            if (SearchRing(grid, position, radius, minAngle, maxAngle, ignoresTraps) is { } found) return found;
        return position;
    }

    private Vector2? SearchRing(ILevelGrid grid, Vector2 position, float radius, float minAngle, float maxAngle, bool ignoresTraps)
    {
        for (var tries = 0; tries < TriesPerRing; tries++)
        {
            var place = DrawPlace(position, radius, minAngle, maxAngle);
            if (IsFree(grid.GetNode(place), ignoresTraps)) return place;
        }
        return null;
    }

    private Vector2 DrawPlace(Vector2 position, float radius, float minAngle, float maxAngle)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(_random.NextFloat(minAngle, maxAngle)));
        return position + radius * new Vector2(cosine, sine);
    }

    /// <summary>Points on a straight way, about a unit apart, with its end as the last one.</summary>
    private readonly struct SampledWay(Vector2 start, Vector2 end)
    {
        public int Last { get; } = Math.Max((int)MathF.Round(Vector2.Distance(start, end)), 1);

        public Vector2 this[int index] => index == Last ? end : Vector2.Lerp(start, end, (index + .5f) / Last);
    }
}
