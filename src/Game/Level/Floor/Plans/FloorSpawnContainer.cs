using Brevane.Tarnwick.Data.Models.Levels.Spawn;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>The floor that stands.</summary>
internal interface IFloorSpawnContainer
{
    /// <summary>From the start to the exit.</summary>
    IReadOnlyList<IRoomSpawnHelper> Rooms { get; }

    /// <summary>Also those beside the way.</summary>
    IReadOnlyList<IRoomSpawnHelper> AllRooms { get; }

    IFloorModel? FloorSpawnModel { get; }

    bool IsLastFloor { get; }

    bool IsBossLevel { get; }

    IRoomSpawnHelper? FindRoom(int instanceId);
}

internal sealed class FloorSpawnContainer : IFloorSpawnContainer
{
    public IReadOnlyList<IRoomSpawnHelper> Rooms { get; private set; } = [];

    public IReadOnlyList<IRoomSpawnHelper> AllRooms { get; private set; } = [];

    public IFloorModel? FloorSpawnModel { get; private set; }

    public bool IsLastFloor { get; private set; }

    public bool IsBossLevel { get; private set; }

    public IRoomSpawnHelper? FindRoom(int instanceId) => AllRooms.FirstOrDefault(room => room.InstanceId == instanceId);

    public void Set(FloorPlan plan, IFloorModel model, bool isLast, bool isBoss) =>
        (Rooms, AllRooms, FloorSpawnModel, IsLastFloor, IsBossLevel) = (plan.Rooms, [.. plan.AllRooms], model, isLast, isBoss);

    public void Clear() => (Rooms, AllRooms, FloorSpawnModel, IsLastFloor, IsBossLevel) = ([], [], null, false, false);
}
