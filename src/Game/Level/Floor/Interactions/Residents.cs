using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Interactions;

/// <summary>Knows who lives on this floor.</summary>
internal sealed class Residents(ILevelGameEntitiesProvider content, IFloorSpawnContainer floor, LevelGround ground)
{
    /// <summary>A room's drawing says who would like to stand there in which look, and the floor who is at home. Null for nobody.</summary>
    public INpcModel? At(NpcSpawnPoint point)
    {
        var wanted = LookNames.Of(point.NpcName, ground.Look.Tiles, ground.Look.Environment);
        return content.GetLevelGameEntities().Npc.FirstOrDefault(npc => wanted.Contains(npc.PrefabName) && IsAtHome(npc));
    }

    private bool IsAtHome(INpcModel npc) => floor.FloorSpawnModel?.NpcPool is not { } pool || pool.Npc.Contains(npc.Id);
}
