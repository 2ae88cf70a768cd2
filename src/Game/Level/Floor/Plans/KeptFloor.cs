using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>
/// Takes down which rooms a floor has, and puts them back where they were. A seed gives the same floor only as long as there are the same rooms to
/// choose from, and a newer version of the game has others.
/// </summary>
internal sealed class KeptFloor(RoomTemplates templates)
{
    /// <summary>From the start to the exit.</summary>
    public static IEnumerable<PlacedRoom> Describe(FloorPlan plan) => plan.Rooms.Select(room => Describe(room)!);

    /// <summary>Null if nothing was taken down, or if a room is missing, gone, or has other doors by now.</summary>
    /// <param name="things">Move with their rooms, whose doors may lie elsewhere by now.</param>
    public FloorPlan? TryRestore(IFloorModel floor, IReadOnlyList<PlacedRoom> rooms, IEnumerable<InteractiveObject> things)
    {
        var plan = new FloorPlan();
        for (var index = rooms.Count - 1; index >= 0; index--)
        {
            var party = floor.PartyOf(index, rooms.Count);
            if (Place(rooms[index], plan.Rooms.LastOrDefault(), party) is not { } room) return null;
            plan.Rooms.Add(room);
            if (rooms[index].Beside is not { } beside) continue;
            room.AdditionalRoom = Place(beside, room, beside.Type == RoomType.MiniBoss ? party : null);
            if (room.AdditionalRoom is null) return null;
        }
        plan.Rooms.Reverse();
        if (plan.Rooms.Count < Math.Max(1, floor.GeneralRoomsQuantity) || plan.Overlaps()) return null;
        (PlacedRoom Before, RoomSpawnHelper Now)[] moves =
            [.. rooms.SelectMany(room => room.Beside is { } beside ? [room, beside] : new[] { room }).Zip(plan.AllRooms)];
        foreach (var thing in things) Move(thing, moves);
        foreach (var (before, now) in moves) (before.X, before.Y) = (now.Position.X, now.Position.Y);
        return plan;
    }

    private static void Move(InteractiveObject thing, (PlacedRoom Before, RoomSpawnHelper Now)[] rooms)
    {
        foreach (var (before, now) in rooms)
        {
            var (x, y) = (thing.PositionX - before.X, thing.PositionY - before.Y);
            if (x < 0 || y < 0 || x > now.RoomSize.X || y > now.RoomSize.Y) continue;
            (thing.PositionX, thing.PositionY) = (now.Position.X + x, now.Position.Y + y);
            return;
        }
    }

    private static PlacedRoom? Describe(RoomSpawnHelper? room) => room is null ? null : new()
    {
        Name = room.CurrentRoom.PrefabName,
        Type = room.CurrentRoom.RoomType,
        X = room.Position.X,
        Y = room.Position.Y,
        Entrance = room.Entrance,
        Beside = Describe(room.AdditionalRoom),
    };

    private RoomSpawnHelper? Place(PlacedRoom room, RoomSpawnHelper? previous, IPartyModel? party)
    {
        var model = new RoomModel(room.Name, room.Name, room.Type);
        if (!templates.Has(model)) return null;
        var template = templates.Load(model);
        if (previous is null) return new(model, template, FloorPlan.FirstPosition, party);
        var exit = previous.CurrentTemplate.Exits.FirstOrDefault(exit => exit.ExitType == room.Entrance.Opposite);
        return exit is null || template.Exits.All(entrance => entrance.ExitType != room.Entrance) ? null : previous.Join(exit, model, template, party);
    }
}
