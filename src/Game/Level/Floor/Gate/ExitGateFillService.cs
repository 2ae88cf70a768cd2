using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Rooms;

/// <summary>Puts the floor's gate into the room that has a place for it.</summary>
internal sealed class ExitGateFillService : IRoomFillService
{
    public bool CanFillRoom(IRoomModel room) => room.RoomType != RoomType.Hub;

    public Task FillRoomAsync(IRoomSpawnHelper room, string environment, bool fromSave)
    {
        if (room.CurrentTemplate.ExitGate is { } place)
            room.LevelObject.InteractiveObjects.CreateAt(room.SpawnPosition + place, ExitGate.PathOf(environment));
        return Task.CompletedTask;
    }
}
