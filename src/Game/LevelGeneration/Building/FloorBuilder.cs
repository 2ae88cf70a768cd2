using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Traps;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Puts a planned floor into the world: ground, rooms with their grids, doors and furniture.</summary>
internal sealed class FloorBuilder(Scene scene, ILevelContainer level, ILevelGridsContainer grids, PropsSpawnService props, TrapsSpawnService traps)
{
    public void Build(FloorPlan plan, string environment)
    {
        scene.Get<LevelGround>().Lay(plan, environment);
        foreach (var room in plan.AllRooms) Build(room, environment);
    }

    private void Build(RoomSpawnHelper room, string environment)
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
                room.SpawnPosition + exit.Position, Exit.PathOf(environment, exit.ExitType)));
        }
        traps.SpawnTraps(room, grid, environment);
        props.SpawnProps(room, grid, environment);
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
