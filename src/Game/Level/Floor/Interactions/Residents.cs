using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Interactions;

/// <summary>Knows who lives on this floor.</summary>
internal sealed class Residents(ILevelGameEntitiesProvider content, IFloorSpawnContainer floor)
{
    /// <summary>A room's drawing says who would like to stand there, and the floor who is at home. Null for nobody.</summary>
    public INpcModel? At(NpcSpawnPoint point) =>
        content.GetLevelGameEntities().Npc.FirstOrDefault(npc => npc.PrefabName == point.NpcName && IsAtHome(npc));

    private bool IsAtHome(INpcModel npc) => floor.FloorSpawnModel?.NpcPool is not { } pool || pool.Npc.Contains(npc.Id);
}
