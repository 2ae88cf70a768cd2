using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Paths;

/// <summary>
/// Leads enemies along their paths from cell to cell. Each enemy holds exactly one cell, the one that it goes to or stands on, and nobody
/// enters a cell that another one holds. Whoever comes to stand close to another one walks off: so a crowd never stands on one spot.
/// </summary>
internal sealed class PathGridUpdateSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private const float Near = .3f, There = .06f, Drift = 1;

    private readonly Query _walking =
        Query.All<EnemyTag, CanMoveTag, PathPosition, PathfinderHelper, MovementPositionContainer, Position, MoveDirection, InstanceId>()
            .None<InActiveTag, DeadTag, DisposeTag>();

    private readonly Query _rooted = Query.All<EnemyTag, StaticEnemyBehaviorTag, Position, InstanceId>().None<InActiveTag, DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var enemy in _rooted)
            if (grids.TryGetGrids(enemy, out var grid, out var holders)) HoldPlace(enemy, grid, holders);
        foreach (var enemy in _walking)
            if (!grids.TryGetGrids(enemy, out var grid, out var holders)) Stop(enemy);
            else if (enemy.Read<PathfinderHelper>().PathIndex < 0) StandStill(enemy, grid, holders);
            else Walk(enemy, grid, holders);
    }

    private void HoldPlace(Entity enemy, ILevelGrid grid, IEnemiesGrid holders)
    {
        if (!enemy.Has<MovementPositionContainer>()) enemy.Set(new MovementPositionContainer());
        TryHold(enemy, holders, grid.GetXy(enemy.WorldPosition()));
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
        if (enemy.Has<AttackPrepareGlobalStateTag>() || enemy.Has<AttackGlobalStateTag>()) return;
        // Some strike again and again from where they stand, and would never walk off.
        if (enemy.Has<AttackTag>() || enemy.Has<StartAttackTag>()) GiveWay(enemy, grid, holders);
        else enemy.GoTo(grid, grids.ChoosePlaceAround(places, grid, enemy, enemy.WorldPosition(), distance: 1));
    }

    /// <summary>Lets an enemy drift away from those around it.</summary>
    private void GiveWay(Entity enemy, ILevelGrid grid, IEnemiesGrid holders)
    {
        var (place, id) = (enemy.WorldPosition(), enemy.Read<InstanceId>().Value);
        var (under, way) = (grid.GetXy(place), Vector2.Zero);
        for (var x = under.X - 1; x <= under.X + 1; x++)
            for (var y = under.Y - 1; y <= under.Y + 1; y++)
                if (!places.IsValidPosition(holders, id, new(x, y))) way += place - grid.GetWorldPosition(x, y);
        if (way == default) way = -enemy.Read<CharacterScaledDirection>().Value;   // on one spot: away from the hero
        if (way == default) return;
        place += Vector2.Normalize(way) * Drift * Time.Delta;
        if (grid.GetNode(place) is { IsWalkable: true, NodeType: not GridNodeType.Trap }) enemy.Write<Position>().Value = place;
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
