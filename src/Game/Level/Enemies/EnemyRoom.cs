using System.Diagnostics.CodeAnalysis;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies;

internal static class EnemyRoom
{
    private const float Patience = .3f;
    private const int Rings = 3, TriesPerRing = 6;

    /// <summary>The grid of the room that an entity belongs to. One without a room is left out by all who walk.</summary>
    public static bool TryGetGrid(this ILevelGridsContainer grids, Entity entity, [NotNullWhen(true)] out ILevelGrid? grid) =>
        grids.LevelGrids.TryGetValue(entity.Read<RoomInstanceId>().Value, out grid);

    /// <summary>Also who holds which of its cells.</summary>
    public static bool TryGetGrids(
        this ILevelGridsContainer grids, Entity entity, [NotNullWhen(true)] out ILevelGrid? grid, [NotNullWhen(true)] out IEnemiesGrid? holders)
    {
        holders = null;
        return grids.TryGetGrid(entity, out grid) && grids.EnemiesGrids.TryGetValue(entity.Read<RoomInstanceId>().Value, out holders);
    }

    /// <summary>The cell from which an enemy's next path begins: the one it is going to, or else the one it stands on.</summary>
    public static Cell NextCell(this Entity enemy, ILevelGrid grid) =>
        enemy.Read<MovementPositionContainer>() is { IsNextPosExist: true } way ? way.NextPosGridValue : grid.GetXy(enemy.WorldPosition());

    /// <summary>A place at that distance from the target where nobody else stands, or one farther off while all are taken.</summary>
    public static Cell ChoosePlaceAround(
        this ILevelGridsContainer grids, IGridHelperService places, ILevelGrid grid, Entity enemy, Vector2 target, float distance)
    {
        var holders = grids.EnemiesGrids.GetValueOrDefault(enemy.Read<RoomInstanceId>());
        var id = enemy.Read<InstanceId>().Value;
        for (var ring = 0; ring < Rings; ring++)
            for (var tries = 0; tries < TriesPerRing; tries++)
            {
                var place = places.GetNearestWalkableGridPositionByDistance(grid, target, distance + ring);
                if (holders is null || places.IsRoomAt(holders, id, place)) return place;
            }
        return places.GetNearestWalkableGridPositionByDistance(grid, target, distance);
    }

    /// <summary>Whether an enemy can stand there without touching another one.</summary>
    public static bool IsRoomAt(this IGridHelperService places, IEnemiesGrid holders, int id, Cell place)
    {
        for (var x = -1; x <= 1; x++)
            for (var y = -1; y <= 1; y++)
                if (!places.IsValidPosition(holders, id, new(place.X + x, place.Y + y))) return false;
        return true;
    }

    /// <summary>Asks for a path, which is found in this frame.</summary>
    public static void GoTo(this Entity enemy, ILevelGrid grid, Cell end) =>
        enemy.Set(new PathfindingParams(enemy.NextCell(grid), end, IsDiagonalMovePreferable: false));

    /// <summary>Lets an enemy that others stand in the way of try again, long before its usual pause is over.</summary>
    public static void LookForAWaySoon(this Entity enemy, float now)
    {
        if (!enemy.Has<NeedFindPathCooldown>()) return;
        ref var pause = ref enemy.Write<NeedFindPathCooldown>();
        pause.Reset(now - pause.Cooldown + Patience);
    }
}
