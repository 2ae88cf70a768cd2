using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Runs;

public class RoomTurnsTests
{
    [Theory]
    [InlineData(5)]
    [InlineData(13)]
    [InlineData(36)]
    public void However_often_a_mission_is_tried_no_room_comes_twice_in_it_and_its_rest_stays_quiet(int mission)
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Read($"{mission}") });
        game.Run(seconds: .5);
        game.Get<IStoryModeService>().StartMission();
        game.Run(seconds: 1);
        var floors = game.Get<ISegmentProvider>().CurrentSegment!.Floors;
        for (var tries = 1; tries < 6; tries++)
        {
            var rooms = floors.Select(floor => game.Get<RoomTurns>().Turn(floor).MiddleRooms.Single().RoomModels).ToArray();
            Assert.Distinct(rooms.SelectMany(floor => floor).Select(room => room.PrefabName));
            Assert.Equal(floors.Select(floor => floor.MiddleRooms.Single().RoomModels.Count), rooms.Select(floor => floor.Count));
            Assert.Equal(floors.SelectMany(floor => floor.MiddleRooms.Single().RoomModels).Select(room => room.RoomType), rooms.SelectMany(floor => floor).Select(room => room.RoomType));
            Assert.All(floors.Select(game.Get<RoomTurns>().Turn), floor =>
            {
                var need = new QuestRoomsNeed(MiddleRooms: 9, QuestPoints: 2);
                for (var seed = 0; seed < 20; seed++) Assert.NotNull(game.Get<FloorPlanner>().TryPlan(floor, seed, ref need));
            });
            game.Get<Visits>().SetOut();
        }
    }
}
