/*
 * Groups rooms into pools, each room being an id, a prefab name and a type.
 */
namespace Brevane.Tarnwick.Data.Models.Levels.Rooms;

public interface IRoomPool : IIdHolder<string>
{
    IReadOnlyList<IRoomModel> RoomModels { get; }
}

public interface IRoomModel : IIdHolder<string>
{
    string PrefabName { get; }
    RoomType RoomType { get; }
}

public sealed record RoomPool : IRoomPool
{
    public string Id { get; init; } = "";
    /// <summary>
    /// Empty by default, because FloorModel creates a bare RoomPool for its start and end rooms
    /// when none are given.
    /// </summary>
    public IReadOnlyList<IRoomModel> RoomModels { get; init; } = [];
}

public sealed record RoomModel(string Id, string PrefabName, RoomType RoomType) : IRoomModel;
