using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Interactions;

/// <summary>Puts those into their rooms to whom one can speak. Merchants come with their shop.</summary>
internal sealed class NpcSpawnService(ILevelGameEntitiesProvider content, ILevelGridsContainer grids) : IRoomFillService
{
    public bool CanFillRoom(IRoomModel room) => true;

    public Task FillRoomAsync(IRoomSpawnHelper room, string environment, bool fromSave)
    {
        foreach (var point in room.CurrentTemplate.NpcSpawnPoints)
            if (content.GetLevelGameEntities().Npc.FirstOrDefault(npc => npc.PrefabName == point.NpcName) is { } npc and not IShopNpcModel)
                grids.Furnish(room, $"{Npc.Folder}{npc.PrefabName}/{npc.PrefabName}", room.SpawnPosition + point.Position).Get<Npc>().NpcModel = npc;
        return Task.CompletedTask;
    }
}
