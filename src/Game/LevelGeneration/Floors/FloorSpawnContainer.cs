using Brevane.Tarnwick.Data.Models.Levels.Spawn;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>The floor that stands.</summary>
public interface IFloorSpawnContainer
{
    /// <summary>From the start to the exit. Those beside the way are found through them.</summary>
    IReadOnlyList<IRoomSpawnHelper> Rooms { get; }

    IFloorModel? FloorSpawnModel { get; }

    bool IsLastFloor { get; }

    bool IsBossLevel { get; }

    /// <summary>Also one beside the way.</summary>
    IRoomSpawnHelper? FindRoom(int instanceId);
}

internal sealed class FloorSpawnContainer : IFloorSpawnContainer
{
    public IReadOnlyList<IRoomSpawnHelper> Rooms { get; private set; } = [];

    public IFloorModel? FloorSpawnModel { get; private set; }

    public bool IsLastFloor { get; private set; }

    public bool IsBossLevel { get; private set; }

    public IRoomSpawnHelper? FindRoom(int instanceId)
    {
        foreach (var room in Rooms)
        {
            if (room.InstanceId == instanceId) return room;
            if (room.AdditionalRoom?.InstanceId == instanceId) return room.AdditionalRoom;
        }
        return null;
    }

    public void Set(FloorPlan plan, IFloorModel model, bool isLast, bool isBoss) =>
        (Rooms, FloorSpawnModel, IsLastFloor, IsBossLevel) = (plan.Rooms, model, isLast, isBoss);

    public void Clear() => (Rooms, FloorSpawnModel, IsLastFloor, IsBossLevel) = ([], null, false, false);
}
