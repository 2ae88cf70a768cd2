using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Tests.Rooms;

/// <summary>Plans a floor around one room, with another behind each of its doors.</summary>
internal static class Surroundings
{
    // One for each side, with a door that looks back.
    private static readonly RoomModel[] Neighbours =
    [
        new("", "Castle_Stores", RoomType.Battle), new("", "Castle_Court", RoomType.Battle),
        new("", "Lootbox_Vault", RoomType.Lootbox), new("", "Start_Hall", RoomType.Start),
    ];

    public static (FloorPlan Floor, RoomSpawnHelper Room) Of(IRoomModel model, RoomTemplates templates, IPartyModel? party = null)
    {
        var floor = new FloorPlan();
        var joiner = new RoomJoiner(floor, templates, new Random(1));
        var room = joiner.PlaceFirst(model, party);
        floor.Rooms.Add(room);
        foreach (var neighbour in Neighbours)
            if (joiner.Join(room, neighbour) is { } joined) floor.Rooms.Insert(0, joined);
        return (floor, room);
    }
}
