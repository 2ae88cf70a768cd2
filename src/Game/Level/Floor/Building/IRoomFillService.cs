using Brevane.Tarnwick.Data.Models.Levels.Rooms;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Puts what a kind of room is for into it. Each class that is one takes part by itself.</summary>
internal interface IRoomFillService
{
    bool CanFillRoom(IRoomModel room);

    /// <param name="environment">Name of the floor's look.</param>
    /// <param name="fromSave">The floor stood already when the game was left.</param>
    Task FillRoomAsync(IRoomSpawnHelper room, string environment, bool fromSave);
}
