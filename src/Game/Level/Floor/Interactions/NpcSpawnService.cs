/*
 * Furnishes rooms other than hubs with the NPCs that Residents finds for the template's points,
 * and hands each figure its model.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Interactions;

/// <summary>Puts those into their rooms to whom one can speak. Merchants come with their shop.</summary>
internal sealed class NpcSpawnService(Residents residents, ILevelGridsContainer grids) : IRoomFillService
{
    public bool CanFillRoom(IRoomModel room) => room.RoomType != RoomType.Hub;

    public Task FillRoomAsync(IRoomSpawnHelper room, string environment, bool fromSave)
    {
        // A point stays empty if nobody at home has its name, or if a shop's model is found. A
        // saved run is filled like a new one, as fromSave is not read.
        foreach (var point in room.CurrentTemplate.NpcSpawnPoints)
            if (residents.At(point) is { } npc and not IShopNpcModel)
                grids.Furnish(room, Npc.TemplateOf(npc.PrefabName), room.SpawnPosition + point.Position).Get<Npc>().NpcModel = npc;
        return Task.CompletedTask;
    }
}
