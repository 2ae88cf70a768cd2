namespace Brevane.Balance;

/// <summary>The floors of all runs: their rooms, and who fights there.</summary>
internal static class Segments
{
    private const string VeryFirstFloor = "segment.01.1";

    public static JsonArray All() => List(OfMissions().Concat(OfAssignments()).Append(OfHub()));

    private static IEnumerable<JsonObject> OfMissions() => Campaign.Missions.Select(mission => Make(
        $"segment.{mission.Index:00}",
        duration: mission.Floors.Length > 2 ? "Middle" : "Short",
        rooms: mission is { Act: 1, Index: < 7 } ? "castle.1" : mission.Place,
        mission.Floors, mission));

    private static IEnumerable<JsonObject> OfAssignments() =>
        from place in Campaign.Places
        from segment in Campaign.AssignmentSegments
        let enemiesOf = Campaign.Missions.First(mission => mission.Place == place && mission.Act > 1)
        select Make(
            $"segment.{place}.{segment.Name}", segment.Duration, rooms: place, Floor.Parse(segment.Floors), enemiesOf,
            questRooms: segment.Name == "hunt" ? "hunt" : "quest");

    private static JsonObject OfHub() => Make("segment.hub", "Short", rooms: "castle.1", Floor.Parse("3- 1U1"), Campaign.Missions[0]);

    /// <param name="mission">Whose enemies are met.</param>
    private static JsonObject Make(string id, string duration, string rooms, Floor[] floors, Mission mission, string questRooms = "quest") => new()
    {
        ["Id"] = id,
        ["IsIssuance"] = char.IsDigit(id[^1]),
        ["Duration"] = duration,
        ["Floors"] = List(floors.Select((floor, index) => FloorOf($"{id}.{index + 1}", floor, rooms, mission, questRooms))),
    };

    private static JsonObject FloorOf(string id, Floor floor, string rooms, Mission mission, string questRooms)
    {
        var kinds = floor.Groups.SelectMany(group => Enemies.In(group, mission)).Select(one => one.Enemy.Id).Distinct().ToArray();
        return new()
        {
            ["$type"] = Class("Levels.Spawn.FloorModel"),
            ["Id"] = id,
            ["GeneralRoomsQuantity"] = floor.Rooms,
            ["IsRandomMiddleRoomOrder"] = id != VeryFirstFloor,
            ["StartRooms"] = RoomsOf("start"),
            ["MiddleRooms"] = List([RoomsOf(floor.IsBoss ? "rest" : id == VeryFirstFloor ? "first" : rooms)]),
            ["MiddleParties"] = List([PartiesOf(id, floor)]),
            ["EndRooms"] = RoomsOf(floor.IsBoss ? Rooms.HallOf(kinds[0], mission.Place) : "exit"),
            ["AdditionalRooms"] = floor.HasSideRooms ? RoomsOf("side") : null,
            ["QuestRooms"] = RoomsOf(questRooms),
            ["EnemiesPool"] = List([new JsonObject
            {
                ["$type"] = Class("Levels.Rooms.EnemiesPool"),
                ["Id"] = id + ".enemies",
                ["EnemiesCastle"] = mission.Place == "castle" ? List(kinds) : [],
                ["EnemiesGarden"] = mission.Place == "garden" ? List(kinds) : [],
            }]),
            ["NpcPool"] = new JsonObject
            {
                ["$type"] = Class("Levels.Rooms.NpcPool"), ["Id"] = id + ".npc", ["Npc"] = List(["npc.itemsshop", .. Rooms.People]),
            },
        };
    }

    private static JsonObject RoomsOf(string set) => new()
    {
        ["$type"] = Class("Levels.Rooms.RoomPool"),
        ["Id"] = "pool." + set,
        ["RoomModels"] = List(Rooms.Of(set).Select(room => new JsonObject
        {
            ["$type"] = Class("Levels.Rooms.RoomModel"), ["Id"] = room, ["PrefabName"] = room, ["RoomType"] = Rooms.TypeOf(room),
        }.With("Suits", Rooms.AreChosenByFight(set) && Rooms.Suits(room) is { Length: > 0 } classes ? List(classes) : null))),
    };

    private static JsonObject PartiesOf(string floorId, Floor floor) => new()
    {
        ["$type"] = Class("Levels.Rooms.PartyPool"),
        ["Id"] = floorId + ".parties",
        ["PartyModels"] = List(floor.Parties.Select((waves, index) => PartyOf($"{floorId}.party.{index + 1}", waves))),
    };

    private static JsonObject PartyOf(string id, Wave[] waves) => new()
    {
        ["$type"] = Class("Levels.Rooms.PartyModel"),
        ["Id"] = id,
        ["WavesParameters"] = List(waves.Select((wave, index) => new JsonObject
        {
            ["$type"] = Class("Levels.Rooms.WaveModel"), ["Id"] = $"{id}.wave.{index + 1}", ["Configs"] = List(wave.Groups.Select(ConfigOf)),
        }.With("ArrivesBehind", wave.ArrivesBehind ? true : null))),
    };

    private static JsonObject ConfigOf(Group group) => new()
    {
        ["$type"] = Class("Levels.Rooms.WaveConfig"), ["Class"] = group.Class, ["Quantity"] = group.Count, ["Strength"] = group.StrengthName,
    };
}
