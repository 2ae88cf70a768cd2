/*
 * Builds the segments of missions, assignments and the hub, and below them floors, rooms, parties
 * and waves, with ids that grow by a suffix at each step, as in segment.01.1.party.2.wave.1. Make
 * turns the floors into rows and FloorOf fills them: rooms come from the decks, enemies from the
 * mission. Decks carry state from one deal to the next, so the order in which floors are built
 * helps decide their rooms. Mission and assignment tables refer to these segments by id.
 */
namespace Brevane.Balance;

/// <summary>The floors of all runs: their rooms, and who fights there.</summary>
internal static class Segments
{
    /// <summary>
    /// The id that Make gives to floor 1 of mission 1. It is compared as text, so another id format
    /// would quietly give this floor a random order of middle rooms too.
    /// </summary>
    private const string VeryFirstFloor = "segment.01.1";

    public static JsonArray All() => List(OfMissions().Concat(OfAssignments()).Append(OfHub()));

    private static IEnumerable<JsonObject> OfMissions()
    {
        var decks = new RoomDecks();   // one for all, so that a mission begins with rooms that were not in the one before
        // The missions are dealt in campaign order as the sequence is read; inserting one can
        // change the rooms of those after it.
        return Campaign.Missions.Select(mission => Make(
            $"segment.{mission.Index:00}", duration: mission.Floors.Length > 2 ? "Middle" : "Short", decks, mission.Floors, mission));
    }

    /// <summary>
    /// Enemies come from the first mission of the same place after act 1, and First throws if there
    /// is none, so a new place needs such a mission. Each segment has decks of its own. Make sets
    /// IsIssuance by a final digit in the id, so a segment's name should not end in one.
    /// </summary>
    private static IEnumerable<JsonObject> OfAssignments() =>
        from place in Campaign.Places
        from segment in Campaign.AssignmentSegments
        let floors = Floor.Parse(segment.Floors)
        let enemiesOf = Campaign.Missions.First(mission => mission.Place == place && mission.Act > 1)
        select Make(
            $"segment.{place}.{segment.Name}", segment.Duration, new(floors.Length), floors, enemiesOf,
            questRooms: segment.Name == "hunt" ? "hunt" : "quest");

    private static JsonObject OfHub() => Make("segment.hub", "Short", new(), Floor.Parse("3- 1U1"), Campaign.Missions[0]);

    /// <param name="mission">Whose enemies are met.</param>
    private static JsonObject Make(string id, string duration, RoomDecks decks, Floor[] floors, Mission mission, string questRooms = "quest") => new()
    {
        ["Id"] = id,
        ["IsIssuance"] = char.IsDigit(id[^1]),
        ["Duration"] = duration,
        ["Floors"] = List(floors.Select((floor, index) => FloorOf($"{id}.{index + 1}", floor, decks, mission, questRooms, index + 1 == Rooms.MerchantsFloor))),
    };

    /// <summary>
    /// Rooms counts the start and the end, so a floor of 5 gets 3 in the middle. A boss floor takes
    /// its middle from "rest" and ends in the boss's hall; it must have an enemy with ".boss" in
    /// its id, or First throws, and ".miniboss" does not count. The merchant's room is dealt only
    /// where the floor has side rooms as well. The deals run in the order written here.
    /// </summary>
    private static JsonObject FloorOf(string id, Floor floor, RoomDecks decks, Mission mission, string questRooms, bool hasMerchant)
    {
        // Many groups may hold the same enemy, but the pool names it once. The list goes under
        // castle or garden, and another place would leave both empty.
        var kinds = floor.Groups.SelectMany(group => Enemies.In(group, mission)).Select(one => one.Enemy.Id).Distinct().ToArray();
        return new()
        {
            ["$type"] = Class("Levels.Spawn.FloorModel"),
            ["Id"] = id,
            ["GeneralRoomsQuantity"] = floor.Rooms,
            ["IsRandomMiddleRoomOrder"] = id != VeryFirstFloor,
            ["StartRooms"] = RoomsOf(id + ".start", decks.Deal("start." + mission.Place, 1)),
            ["MiddleRooms"] = List([RoomsOf(id + ".middle", decks.Deal(floor.IsBoss ? "rest" : mission.Place, floor.Rooms - 2))]),
            ["MiddleParties"] = List([PartiesOf(id, floor)]),
            ["EndRooms"] = RoomsOf(id + ".end", floor.IsBoss ? [Rooms.HallOf(kinds.First(kind => kind.Contains(".boss")), mission.Place)] : decks.Deal("exit", 1)),
            ["AdditionalRooms"] = floor.HasSideRooms
                ? RoomsOf(id + ".side", [.. decks.Deal("chest", 2), .. decks.Deal("artifact", 2), .. hasMerchant ? decks.Deal("shop", 1) : []])
                : null,
            ["QuestRooms"] = RoomsOf(id + ".quest", Rooms.Of(questRooms)),
            ["EnemiesPool"] = List([new JsonObject
            {
                ["$type"] = Class("Levels.Rooms.EnemiesPool"),
                ["Id"] = id + ".enemies",
                ["EnemiesCastle"] = mission.Place == "castle" ? List(kinds) : [],
                ["EnemiesGarden"] = mission.Place == "garden" ? List(kinds) : [],
            }]),
            ["NpcPool"] = new JsonObject { ["$type"] = Class("Levels.Rooms.NpcPool"), ["Id"] = id + ".npc", ["Npc"] = List(["npc.itemsshop"]) },
        };
    }

    private static JsonObject RoomsOf(string id, string[] rooms) => new()
    {
        ["$type"] = Class("Levels.Rooms.RoomPool"),
        ["Id"] = id,
        ["RoomModels"] = List(rooms.Select(room => new JsonObject
        {
            ["$type"] = Class("Levels.Rooms.RoomModel"), ["Id"] = room, ["PrefabName"] = room, ["RoomType"] = Rooms.TypeOf(room),
        })),
    };

    private static JsonObject PartiesOf(string floorId, Floor floor) => new()
    {
        ["$type"] = Class("Levels.Rooms.PartyPool"),
        ["Id"] = floorId + ".parties",
        ["PartyModels"] = List(floor.Parties.Select((waves, index) => PartyOf($"{floorId}.party.{index + 1}", waves))),
    };

    /// <summary>
    /// The outer array holds the waves and the inner one the groups of a wave; both keep their
    /// order.
    /// </summary>
    private static JsonObject PartyOf(string id, Group[][] waves) => new()
    {
        ["$type"] = Class("Levels.Rooms.PartyModel"),
        ["Id"] = id,
        ["WavesParameters"] = List(waves.Select((wave, index) => new JsonObject
        {
            ["$type"] = Class("Levels.Rooms.WaveModel"), ["Id"] = $"{id}.wave.{index + 1}", ["Configs"] = List(wave.Select(ConfigOf)),
        })),
    };

    /// <summary>
    /// Names no enemy, just class, count and strength; the ids of the enemies stand in the
    /// EnemiesPool of the floor.
    /// </summary>
    private static JsonObject ConfigOf(Group group) => new()
    {
        ["$type"] = Class("Levels.Rooms.WaveConfig"), ["Class"] = group.Class, ["Quantity"] = group.Count, ["Strength"] = group.StrengthName,
    };
}
