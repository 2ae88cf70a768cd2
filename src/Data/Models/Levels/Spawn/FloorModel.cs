using Brevane.Tarnwick.Data.Models.Levels.Rooms;

namespace Brevane.Tarnwick.Data.Models.Levels.Spawn;

public interface IFloorModel : IIdHolder<string>
{
    /// <summary>Rooms on the way from the start to the exit, with these two.</summary>
    int GeneralRoomsQuantity { get; }

    bool IsRandomMiddleRoomOrder { get; }
    IRoomPool StartRooms { get; }
    IReadOnlyList<IRoomPool> MiddleRooms { get; }
    IReadOnlyList<IPartyPool> MiddleParties { get; }
    IRoomPool EndRooms { get; }

    /// <summary>Rooms beside the way.</summary>
    IRoomPool? AdditionalRooms { get; }

    IReadOnlyList<IEnemiesPool> EnemiesPool { get; }
    INpcPool? NpcPool { get; }
    IRoomPool? QuestRooms { get; }
}

/// <summary>Of what a floor is built, and who waits there.</summary>
public sealed record FloorModel : IFloorModel
{
    public string Id { get; init; } = "";
    public int GeneralRoomsQuantity { get; init; }
    public bool IsRandomMiddleRoomOrder { get; init; }
    public IRoomPool StartRooms { get; init; } = new RoomPool();
    public IReadOnlyList<IRoomPool> MiddleRooms { get; init; } = [];
    public IReadOnlyList<IPartyPool> MiddleParties { get; init; } = [];
    public IRoomPool EndRooms { get; init; } = new RoomPool();
    public IRoomPool? AdditionalRooms { get; init; }
    public IRoomPool? QuestRooms { get; init; }
    public IReadOnlyList<IEnemiesPool> EnemiesPool { get; init; } = [];
    public INpcPool? NpcPool { get; init; }
}
