using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Traps;

/// <summary>Digs the pits of a room. Cells that lie side by side become one.</summary>
internal sealed class TrapsSpawnService(ILevelGameEntitiesProvider content)
{
    public void SpawnTraps(IRoomSpawnHelper room, ILevelGrid grid, EnvironmentLook look)
    {
        foreach (var alike in room.CurrentTemplate.TrapsSpawnPoints.GroupBy(point => point.TrapType))
        {
            var model = content.GetLevelGameEntities().TrapModels.First(trap => trap.TrapType == alike.Key);
            foreach (var cells in LevelTemplateHelper.GroupLevelCellsToObjects(alike))
            {
                var kind = KindOf(cells, room.CurrentTemplate.Matrix);
                var pit = DeepTrapController.Dig(room, cells, $"Sprites/Environment/{look.Tiles}/Tilemap/{kind}", model);
                if (look.Environment == LevelEnvironment.Garden && kind == "DeepTraps") pit.SceneObject.Add(new PondShimmer(cells));
                // Only the careless hero falls: enemies know their way about, and the paths that others are shown lead around it.
                foreach (var cell in cells) grid.Mark(room.SpawnPosition + cell.Position, new(1, 1), GridNodeType.UnWalkableTrap);
                // Beside a wall it reaches up to it, or a dash would end in the strip between them.
                if (alike.Key == TrapType.DeepTrapUnWalkable && pit.SceneObject.Get<Body>().Collider.HalfSize * 2 is var size)
                    grid.Mark(Rect.Around(pit.SceneObject.Position, size.X, size.Y), GridNodeType.UnWalkableTrap);
            }
        }
    }

    /// <summary>Beside a wall the ground falls away. Elsewhere a garden has water in its pits.</summary>
    private static string KindOf(List<TrapSpawnPoint> cells, LevelMatrixContainer matrix) =>
        cells[0].TrapType == TrapType.DeepTrap ? "Holes" : cells.Any(cell => IsBesideWall(cell.Position, matrix)) ? "Cliffs" : "DeepTraps";

    private static bool IsBesideWall(Cell cell, LevelMatrixContainer matrix) =>
        matrix[cell.X - 1, cell.Y] == GridNodeType.Wall || matrix[cell.X + 1, cell.Y] == GridNodeType.Wall;
}
