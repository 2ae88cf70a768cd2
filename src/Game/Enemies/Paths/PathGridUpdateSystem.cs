using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Enemies.Paths;

/// <summary>
/// Leads enemies along their paths from cell to cell. Each enemy holds exactly one cell, the one that it goes to or stands on, and nobody
/// enters a cell that another one holds. Whoever comes to stand close to another one walks off: so a crowd never stands on one spot.
/// </summary>
public sealed class PathGridUpdateSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private const float Near = .3f, There = .06f;

    private readonly Query _walking =
        Query.All<EnemyTag, CanMoveTag, PathPosition, PathfinderHelper, MovementPositionContainer, Position, MoveDirection, InstanceId>()
            .None<InActiveTag, DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var enemy in _walking)
        {
            if (!grids.TryGetGrid(enemy, out var grid) || !grids.EnemiesGrids.TryGetValue(enemy.Read<RoomInstanceId>(), out var holders))
            {
                Stop(enemy);
                continue;
            }
            if (enemy.Read<PathfinderHelper>().PathIndex < 0) StandStill(enemy, grid, holders);
            else Walk(enemy, grid, holders);
        }
    }

    private static void Stop(Entity enemy)
    {
        enemy.Change(new PathfinderHelper(-1));
        if (enemy.Read<MovementPositionContainer>().IsNextPosExist) enemy.Write<MovementPositionContainer>().IsNextPosExist = false;
    }

    private void StandStill(Entity enemy, ILevelGrid grid, IEnemiesGrid holders)
    {
        Stop(enemy);
        var under = grid.GetXy(enemy.WorldPosition());
        var isHeld = under == enemy.Read<MovementPositionContainer>().LockedPosition || TryHold(enemy, holders, under);
        if (isHeld && places.IsRoomAt(holders, enemy.Read<InstanceId>(), under)) return;
        if (enemy.Has<AttackPrepareGlobalStateTag>() || enemy.Has<AttackGlobalStateTag>() || enemy.Has<AttackTag>()) return;
        enemy.GoTo(grid, grids.ChoosePlaceAround(places, grid, enemy, enemy.WorldPosition(), distance: 1));
    }

    private void Walk(Entity enemy, ILevelGrid grid, IEnemiesGrid holders)
    {
        var path = enemy.Buffer<PathPosition>();
        var index = enemy.Read<PathfinderHelper>().PathIndex;
        if (index >= path.Count) return;
        while (IsReached(enemy, grid.GetWorldPosition(path[index].Position.X, path[index].Position.Y), isLast: index == 0))
            if (--index < 0)
            {
                Stop(enemy);
                return;
            }
        enemy.Change(new PathfinderHelper(index));
        var next = path[index].Position;
        if (!TryHold(enemy, holders, next))
        {
            enemy.Write<MovementPositionContainer>().IsNextPosExist = false;
            return;
        }
        var way = enemy.Read<MovementPositionContainer>();
        if (way.IsNextPosExist && way.NextPosGridValue == next) return;
        enemy.Write<MovementPositionContainer>() =
            way with { IsNextPosExist = true, NextPosGridValue = next, NextPosWorldValue = grid.GetWorldPosition(next.X, next.Y) };
    }

    /// <summary>Near enough, or passed already. Only at the end of the path does the enemy go to the very middle.</summary>
    private static bool IsReached(Entity enemy, Vector2 place, bool isLast)
    {
        var (way, heading) = (place - enemy.WorldPosition(), enemy.Read<MoveDirection>().Value);
        return way.Length() <= (isLast ? There : Near) || heading != default && isLast && way.Length() < Near && Vector2.Dot(heading, way) < 0;
    }

    private bool TryHold(Entity enemy, IEnemiesGrid holders, Cell cell)
    {
        var id = enemy.Read<InstanceId>().Value;
        if (!places.IsValidPosition(holders, id, cell)) return false;
        var held = enemy.Read<MovementPositionContainer>().LockedPosition;
        if (held == cell && holders.GetValue(cell.X, cell.Y) == id) return true;
        if (holders.GetValue(held.X, held.Y) == id) holders.SetValue(held.X, held.Y);
        holders.SetValue(cell.X, cell.Y, id);
        enemy.Write<MovementPositionContainer>().LockedPosition = cell;
        return true;
    }
}
