using System.Diagnostics.CodeAnalysis;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Enemies;

internal static class EnemyRoom
{
    /// <summary>The grid of the room that an entity belongs to. One without a room is left out by all who walk.</summary>
    public static bool TryGetGrid(this ILevelGridsContainer grids, Entity entity, [NotNullWhen(true)] out ILevelGrid? grid) =>
        grids.LevelGrids.TryGetValue(entity.Read<RoomInstanceId>().Value, out grid);

    /// <summary>The cell from which an enemy's next path begins: the one it is going to, or else the one it stands on.</summary>
    public static Cell NextCell(this Entity enemy, ILevelGrid grid) =>
        enemy.Read<MovementPositionContainer>() is { IsNextPosExist: true } way ? way.NextPosGridValue : grid.GetXy(enemy.WorldPosition());

    /// <summary>Asks for a path, which is found in this frame.</summary>
    public static void GoTo(this Entity enemy, ILevelGrid grid, Cell end) =>
        enemy.Set(new PathfindingParams(enemy.NextCell(grid), end, IsDiagonalMovePreferable: false));
}
