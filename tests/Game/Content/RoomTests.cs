using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Toolkit.Resources;

namespace Brevane.Tarnwick.Tests.Content;

public class RoomTests
{
    private static readonly RoomTemplates Templates = new(new ResourceLoadService(GameHost.ContentFolder));

    [Fact]
    public void Every_room_that_a_floor_can_have_is_drawn_by_the_rules()
    {
        var rooms = Floors().SelectMany(RoomsOf).DistinctBy(room => (room.PrefabName, room.RoomType)).ToArray();
        Assert.NotEmpty(rooms);
        var faults = rooms.SelectMany(room => new RoomRules(Templates.Load(room), room.RoomType).Faults().Select(fault => $"{room.PrefabName}: {fault}")).ToArray();
        Assert.True(faults.Length == 0, string.Join('\n', faults));   // all of them, for whoever draws
    }

    [Fact]
    public void Every_floor_of_the_game_can_be_built()
    {
        var planner = new FloorPlanner(Templates);
        foreach (var floor in Floors())
            for (var seed = 0; seed < 5; seed++)
            {
                var need = new QuestRoomsNeed(MiddleRooms: 6, QuestPoints: 2, KillsTarget: seed % 2 == 0);
                Assert.True(planner.TryPlan(floor, seed, ref need) is not null, $"{floor.Id} does not fit together with seed {seed}.");
            }
    }

    private static IEnumerable<IFloorModel> Floors() =>
        new ContentTables().Reader.Read<SegmentModel>("Json/SegmentModels").SelectMany(segment => segment.Floors);

    private static IEnumerable<IRoomModel> RoomsOf(IFloorModel floor) =>
        new[] { floor.StartRooms, floor.EndRooms, floor.AdditionalRooms, floor.QuestRooms }.OfType<IRoomPool>()
            .Concat(floor.MiddleRooms).SelectMany(pool => pool.RoomModels);
}
