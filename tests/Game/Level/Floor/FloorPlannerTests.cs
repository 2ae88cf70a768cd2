/*
 * Checks how FloorPlanner lays out rooms from a seed and how KeptFloor puts a described floor
 * back. Floor and Pool make the small floor models, Plan runs the planner with no quest needs, and
 * Describe turns a plan into text that can be compared. Tests with quest needs call TryPlan
 * themselves, since it writes what is still needed back through its ref argument. No game is
 * started; the room templates come straight from the content folder.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Toolkit.Resources;

namespace Brevane.Tarnwick.Tests.LevelGeneration;

public class FloorPlannerTests
{
    /// <summary>
    /// Static, so that the templates are loaded once for the whole class. The tests share them and
    /// must not change them.
    /// </summary>
    private static readonly RoomTemplates Templates = new(new ResourceLoadService(GameHost.ContentFolder));

    private readonly FloorPlanner _planner = new(Templates);

    [Fact]
    public void The_hero_meets_a_fixed_order_as_it_is_written()
    {
        var plan = Plan(Floor(5, isRandom: false, ["Castle_Court", "Castle_Pillars", "Castle_Keep"]), seed: 4);
        Assert.Equal(
            ["Start_Hall", "Castle_Court", "Castle_Pillars", "Castle_Keep", "Exit_Gatehouse"],
            plan.Rooms.Select(room => room.CurrentRoom.PrefabName));
    }

    [Fact]
    public void No_room_comes_again_before_all_others_have_come()
    {
        // Seven rooms are a start, five middle rooms and an exit, and the default pool has just
        // five middle names, so every one has to be used once.
        for (var seed = 0; seed < 9; seed++) Assert.Distinct(Plan(Floor(7), seed).Rooms.Select(room => room.CurrentRoom.PrefabName));
    }

    [Fact]
    public void A_boss_may_wait_right_behind_the_start() =>
        Assert.Equal(["Start_Hall", "Exit_Gatehouse"], Plan(Floor(2, middle: []), seed: 1).Rooms.Select(room => room.CurrentRoom.PrefabName));

    [Fact]
    public void Each_corridor_is_eight_steps_from_door_to_door()
    {
        var plan = Plan(Floor(7), seed: 11);
        // Foretells an entrance for each exit: the opposite type, 8 further outward. An exit at
        // (10, 4) that leads to the right asks for an entrance at (18, 4).
        var ends = from room in plan.AllRooms
                   from exit in room.SelectedTemplateExits
                   select (exit.ExitType.Opposite, room.Position + exit.Position + exit.ExitType.Outward * 8);
        var entrances = from room in plan.AllRooms
                        where room.EntranceTemplate is not null
                        select (room.EntranceTemplate!.ExitType, room.Position + room.EntranceTemplate.Position);
        // Strict equivalence ignores the order but fails on extra items, so an exit that leads
        // nowhere is caught as well as an entrance without a corridor.
        Assert.Equivalent(entrances, ends, strict: true);
    }

    [Fact]
    public void The_same_seed_gives_the_same_floor()
    {
        Assert.Equal(Describe(Plan(Floor(8), 3)), Describe(Plan(Floor(8), 3)));
        Assert.NotEqual(Describe(Plan(Floor(8), 3)), Describe(Plan(Floor(8), 5)));
    }

    [Fact]
    public void A_floor_that_is_taken_down_stands_there_again_though_there_are_other_rooms_to_choose_from()
    {
        for (var seed = 0; seed < 20; seed++)
        {
            var need = new QuestRoomsNeed(MiddleRooms: 5, QuestPoints: 2, KillsTarget: seed % 2 == 0);
            // Five separate party objects, so that Assert.Same below can tell which one a room was
            // given.
            var floor = Floor(7) with { MiddleParties = [new PartyPool { PartyModels = [.. Enumerable.Range(0, 5).Select(_ => new PartyModel())] }] };
            var plan = _planner.TryPlan(floor, seed, ref need)!;
            // The floor handed in has another room count and a middle pool that lacks the planned
            // rooms, so the result must come from the description. The parties stay the same, as
            // the very same objects have to be found again.
            var again = new KeptFloor(Templates).TryRestore(Floor(5, middle: ["Castle_Gates"]) with { MiddleParties = floor.MiddleParties }, [.. KeptFloor.Describe(plan)], [])!;
            Assert.Equal(Describe(plan), Describe(again));
            Assert.All(plan.AllRooms.Zip(again.AllRooms), pair => Assert.Same(pair.First.PartyModel, pair.Second.PartyModel));
            Assert.Equal(plan.AllRooms.Select(room => room.OpenExits.ToHashSet()), again.AllRooms.Select(room => room.OpenExits.ToHashSet()));
        }
    }

    [Fact]
    public void What_is_noted_of_a_room_moves_with_it_if_doors_lie_elsewhere_by_now()
    {
        var rooms = KeptFloor.Describe(Plan(Floor(5), seed: 2)).ToArray();
        var (index, beside) = rooms.Index().Select(room => (room.Index, room.Item.Beside)).First(room => room.Beside is not null);
        // Changes the record inside rooms, as if the side room had been noted 3 further left than
        // it will be put now. If it is put at x 20, it was noted at 17 and the chest at 22, and
        // the chest has to end up at 25.
        beside!.X -= 3;
        var chest = new InteractiveObject { PositionX = beside.X + 5, PositionY = beside.Y + 7 };
        // The second round gets the same records and the same chest, which must not be moved once
        // more.
        for (var times = 0; times < 2; times++)
        {
            var now = new KeptFloor(Templates).TryRestore(Floor(5), rooms, [chest])!.Rooms[index].AdditionalRoom!;
            Assert.Equal((now.Position.X + 5, now.Position.Y + 7), (chest.PositionX, chest.PositionY));
        }
    }

    [Fact]
    public void A_floor_whose_room_is_gone_by_now_is_not_put_back()
    {
        // One array serves four cases in turn: an unknown room name, a known one, a list without
        // its first room, and a start whose entrance is of another type. Each change builds on the
        // one before, so their order matters.
        PlacedRoom[] rooms = [new() { Name = "Start_Hall", Type = RoomType.Start, Entrance = ExitType.VerticalRight }, new() { Name = "Exit_Gone", Type = RoomType.Simple }];
        Assert.Null(new KeptFloor(Templates).TryRestore(Floor(2), rooms, []));
        rooms[1].Name = "Exit_Crypt";
        Assert.NotNull(new KeptFloor(Templates).TryRestore(Floor(2), rooms, []));
        Assert.Null(new KeptFloor(Templates).TryRestore(Floor(2), rooms[1..], []));   // a damaged save has lost its start
        rooms[0].Entrance = ExitType.HorizontalTop;
        Assert.Null(new KeptFloor(Templates).TryRestore(Floor(2), rooms, []));
    }

    [Fact]
    public void The_last_rooms_hold_what_the_quest_still_needs()
    {
        // Five rooms leave three middle ones, as many as there are quest points, so each must get
        // a quest room beside it. TryPlan counts both numbers down to zero.
        var need = new QuestRoomsNeed(MiddleRooms: 3, QuestPoints: 3);
        var plan = _planner.TryPlan(Floor(5), 1, ref need)!;
        Assert.Equal(3, plan.Rooms.Count(room => room.AdditionalRoom?.CurrentRoom.RoomType == RoomType.Quest));
        Assert.Equal(new QuestRoomsNeed(0, 0), need);
    }

    [Fact]
    public void Whoever_must_be_beaten_has_a_room_and_a_party()
    {
        var need = new QuestRoomsNeed(MiddleRooms: 1, QuestPoints: 1, KillsTarget: true);
        // Of three rooms the one at index 1 is the sole middle room, so the den can only be beside
        // it.
        var den = _planner.TryPlan(Floor(3), 1, ref need)!.Rooms[1].AdditionalRoom!;
        Assert.Equal(RoomType.MiniBoss, den.CurrentRoom.RoomType);
        Assert.NotNull(den.PartyModel);
    }

    [Fact]
    public void Floors_never_run_into_a_corner_or_over_themselves()
    {
        for (var seed = 0; seed < 300; seed++)
        {
            // Made anew for each seed, because TryPlan changes it. The floors run from 4 to 9
            // rooms.
            var need = new QuestRoomsNeed(20, 3);
            Assert.True(_planner.TryPlan(Floor(4 + seed % 6), seed, ref need) is not null, $"Seed {seed} gives no floor.");
        }
    }

    private static string Describe(FloorPlan plan) => string.Join(", ", plan.AllRooms.Select(room => $"{room.CurrentRoom.PrefabName} at {room.Position}"));

    private FloorPlan Plan(IFloorModel floor, int seed)
    {
        // A default need asks for no quest rooms. TryPlan may return null, which would show up as
        // a failure in the calling test.
        var need = default(QuestRoomsNeed);
        return _planner.TryPlan(floor, seed, ref need)!;
    }

    /// <summary>
    /// The room count includes start and exit: 5 gives three middle rooms. Only a null middle falls
    /// back to the default names; an empty array stays empty, which the floor of two rooms relies
    /// on.
    /// </summary>
    private static FloorModel Floor(int rooms, bool isRandom = true, string[]? middle = null) => new()
    {
        GeneralRoomsQuantity = rooms,
        IsRandomMiddleRoomOrder = isRandom,
        StartRooms = Pool(RoomType.Start, "Start_Hall"),
        MiddleRooms = [Pool(RoomType.Battle, middle ?? ["Castle_Court", "Castle_Chasm", "Castle_Hook", "Garden_Cliff", "Castle_Bridge"])],
        EndRooms = Pool(RoomType.Simple, "Exit_Gatehouse"),
        AdditionalRooms = Pool(RoomType.Lootbox, "Lootbox_Vault", "Lootbox_Cellar"),
        QuestRooms = new RoomPool { RoomModels = [new RoomModel("", "Quest_Altar", RoomType.Quest), new RoomModel("", "MiniBoss_Den", RoomType.MiniBoss)] },
        MiddleParties = [new PartyPool { PartyModels = [new PartyModel()] }],
    };

    private static RoomPool Pool(RoomType type, params string[] names) =>
        new() { RoomModels = [.. names.Select(name => new RoomModel(name, name, type))] };
}
