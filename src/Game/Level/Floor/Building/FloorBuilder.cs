using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Traps;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Puts a planned floor into the world: ground, rooms with their grids, doors and furniture.</summary>
internal sealed class FloorBuilder(
    LevelGround ground,
    ILevelContainer level,
    ILevelGridsContainer grids,
    PropsSpawnService props,
    CorridorWalls corridors,
    TrapsSpawnService traps,
    IStoryModeProgressProvider story)
{
    public void Build(FloorPlan plan, string environment) => Build(plan, EnvironmentLook.Of(environment, story.CurrentAct).InMission(story.CurrentMissionIndex));

    public void Build(FloorPlan plan, EnvironmentLook look)
    {
        if (plan.BossRoom is not null) look = look.WithBoss();
        ground.Lay(plan, look);
        foreach (var room in plan.AllRooms) Build(room, look);
    }

    private void Build(RoomSpawnHelper room, EnvironmentLook look)
    {
        room.LevelObject = level.EnvironmentContainer.CreateAt<LevelObject>(room.SpawnPosition, LevelObject.Template);
        var matrix = room.CurrentTemplate.Matrix;
        var grid = GridGenerationService.GenerateLevelGrid(matrix, room.SpawnPosition);
        grids.LevelGrids.Add(room.InstanceId, grid);
        grids.EnemiesGrids.Add(room.InstanceId, GridGenerationService.GenerateEnemyGrid(matrix, room.SpawnPosition));
        foreach (var exit in room.OpenExits)
        {
            MarkOpening(exit, room.SpawnPosition, grid);
            room.Exits.Add(room.LevelObject.InteractiveObjects.CreateAt<Exit>(
                room.SpawnPosition + exit.Position, Exit.PathOf(look.Environment, exit.ExitType)));
        }
        traps.SpawnTraps(room, grid, look);
        props.SpawnProps(room, grid, look);
        corridors.Dress(room, look);
    }

    /// <summary>Enemies neither walk nor dash out of their room.</summary>
    private static void MarkOpening(ExitTemplateObject exit, Vector2 roomPosition, ILevelGrid grid)
    {
        foreach (var wall in exit.Walls.Concat(exit.ExitBorderWalls))
        {
            grid.Mark(roomPosition + wall.Position, new(1, 1), GridNodeType.Corridor);
            grid.Mark(roomPosition + wall.Position + exit.ExitType.Outward, new(1, 1), GridNodeType.Corridor);
        }
    }
}
