using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Rooms;

/// <summary>A room of the hub has people and a gate, which stands open: nobody fights there. No floor has such a room so far.</summary>
internal sealed class FillHubRoomService(ExitGateFillService gates, NpcSpawnService people) : IRoomFillService
{
    public bool CanFillRoom(IRoomModel room) => room.RoomType == RoomType.Hub;

    public async Task FillRoomAsync(IRoomSpawnHelper room, string environment, bool fromSave)
    {
        await gates.FillRoomAsync(room, environment, fromSave);
        await people.FillRoomAsync(room, environment, fromSave);
    }
}
