namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>
/// Finds places in a room. Distances count in units of the world, angles in degrees. Places near a point are tried at random, so the
/// answers differ; where none is free, the answer is the point itself.
/// </summary>
internal interface IGridHelperService
{
    /// <summary>The cell nearest to the enemy from which it can hit the target from afar.</summary>
    Cell GetNearestWalkableGridPositionForDistantAttack(
        ILevelGrid levelGrid, Vector2 targetWorldPosition, Vector2 enemyPosition, Vector2 attackPositionOffset, int attackDistance);

    /// <summary>A cell beside the target.</summary>
    Cell GetNearestWalkableGridPositionForNeighborAttack(ILevelGrid levelGrid, Vector2 targetPosition);

    /// <summary>A cell some way off the target, for the pause between two blows.</summary>
    Cell GetNearestWalkableGridPositionForNeighborAttackCooldown(ILevelGrid levelGrid, Vector2 targetPosition);

    Cell GetNearestWalkableGridPositionByDistance(
        ILevelGrid levelGrid, Vector2 position, float distance, float minAngle = 0, float maxAngle = 360, bool isIgnoreTraps = false);

    Vector2 GetNearestWalkableWorldPositionByDistance(
        ILevelGrid levelGrid, Vector2 position, float distance, float minAngle = 0, float maxAngle = 360, bool isIgnoreTraps = false);

    /// <param name="maxWallDistance">Compared with the square of the distance to the wall.</param>
    Cell GetNearestWalkableGridPositionNearWalls(
        ILevelGrid levelGrid, Vector2 position, float positionSearchDistance, float maxWallDistance,
        float minAngle = 0, float maxAngle = 360, bool isIgnoreTraps = false);

    /// <summary>A free place as near as can be.</summary>
    /// <param name="offset">Where the search begins. It ends before three units.</param>
    Vector2 GetNearestWalkableCellWorldPosition(
        ILevelGrid levelGrid, Vector2 position, float offset = 1, float minAngle = 0, float maxAngle = 360, bool isIgnoreTraps = false);

    /// <summary>The place itself where one can stand there, or else the nearest one in the room: for whoever is put somewhere without walking there.</summary>
    Vector2 GetStandingPlace(ILevelGrid levelGrid, Vector2 position, bool isIgnoreTraps = true);

    /// <summary>Whether one can walk in a straight line. What lies outside the room does not matter.</summary>
    bool IsWalkableDirectPath(Vector2 playerWorldPosition, Vector2 currentAttackPosition, ILevelGrid levelGrid);

    /// <summary>The room that a place lies in, if any.</summary>
    ILevelGrid? GetNearestGrid(IEnumerable<ILevelGrid> levelGrids, Vector2 position);

    /// <summary>Whether a node is free for that enemy.</summary>
    bool IsValidPosition(IEnemiesGrid enemiesGrid, int instanceId, Cell targetPathPosition);

    /// <summary>A free place anywhere in the room.</summary>
    Vector2 GetRandomPositions(ILevelGrid levelGrid, bool isIgnoreTraps = false);

    /// <summary>Whether the hero may dash there. Pits may lie on the way, walls and furniture may not.</summary>
    bool CanUseShift(
        Vector2 playerWorldPosition, Vector2 targetPosition, ILevelGrid? startPositionLevelGrid, ILevelGrid? endPositionLevelGrid);

    /// <summary>The farthest free place on the way to the target, or (0, 0).</summary>
    Vector2 GetDashAttackStopPoint(Vector2 startPosition, Vector2 targetPosition, ILevelGrid? levelGrid, bool isIgnoreTraps = false);
}
