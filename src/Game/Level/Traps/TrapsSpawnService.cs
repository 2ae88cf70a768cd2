/*
 * Turns the deep trap points of a room's template into pits. Neighbouring cells are grouped, each
 * group is dug as one pit with sprites chosen by the look and by nearby walls, and its cells are
 * then marked on the level grid as not walkable.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Traps;

/// <summary>Digs the pits of a room. Cells that lie side by side become one.</summary>
internal sealed class TrapsSpawnService(ILevelGameEntitiesProvider content)
{
    private const string DeepTrapId = "trap.deep";

    public void SpawnTraps(IRoomSpawnHelper room, ILevelGrid grid, EnvironmentLook look)
    {
        // Throws if the content has no trap with this id, even for a room without pits.
        var model = content.GetLevelGameEntities().TrapModels.First(trap => trap.Id == DeepTrapId);
        var pits = room.CurrentTemplate.TrapsSpawnPoints.Where(point => point.TrapType == TrapType.DeepTrap);
        foreach (var cells in LevelTemplateHelper.GroupLevelCellsToObjects(pits))
        {
            // One cell with a wall to its left or right makes the whole group a cliff, so that a
            // pit is drawn from a single folder. Walls above or below do not count.
            var isCliff = cells.Any(cell => IsBesideWall(cell.Position, room.CurrentTemplate.Matrix));
            var folder = $"Sprites/Environment/{look.Tiles}/Tilemap/{(isCliff ? "Cliffs" : "DeepTraps")}";
            var pit = DeepTrapController.Dig(room, cells, folder, model);
            if (look.Environment == LevelEnvironment.Garden && !isCliff) pit.SceneObject.Add(new PondShimmer(cells));
            // Cells are counted from the room's corner in the template, the grid from that of the
            // level: a room at (20, 5) marks its cell (3, 4) at (23, 9).
            foreach (var cell in cells) grid.Mark(room.SpawnPosition + cell.Position, new(1, 1), GridNodeType.UnWalkableTrap);
        }
    }

    /// <summary>There the ground falls away. Elsewhere a garden has water in its pits.</summary>
    private static bool IsBesideWall(Cell cell, LevelMatrixContainer matrix) =>
        matrix[cell.X - 1, cell.Y] == GridNodeType.Wall || matrix[cell.X + 1, cell.Y] == GridNodeType.Wall;
}
