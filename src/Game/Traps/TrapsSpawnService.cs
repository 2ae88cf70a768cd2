using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Traps;

/// <summary>Digs the pits of a room. Cells that lie side by side become one.</summary>
internal sealed class TrapsSpawnService
{
    public void SpawnTraps(IRoomSpawnHelper room, ILevelGrid grid, string environment)
    {
        var pits = room.CurrentTemplate.TrapsSpawnPoints.Where(point => point.TrapType == TrapType.DeepTrap);
        foreach (var cells in LevelTemplateHelper.GroupLevelCellsToObjects(pits))
        {
            DeepTrapController.Dig(room.LevelObject.InteractiveObjects, cells, environment);
            foreach (var cell in cells) grid.Mark(room.SpawnPosition + cell.Position, new(1, 1), GridNodeType.UnWalkableTrap);
        }
    }
}
