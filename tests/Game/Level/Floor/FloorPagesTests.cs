/*
 * Builds and draws several rooms in one look and checks which tile files the drawing draws upon.
 * One stage and one game serve all rooms of a case, with the old floor destroyed before the next
 * is built. PagesOf then gives the page numbers found in the stage, and the game's art turns them
 * into file names.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Tests.Rooms;

namespace Brevane.Tarnwick.Tests.LevelGeneration;

public class FloorPagesTests
{
    private static readonly string[] Rooms = ["Garden_Ponds", "Garden_Cliff", "Garden_Hedges", "Castle_Chasm", "Castle_Pillars", "Castle_Keep"];

    [Theory]
    [InlineData(LevelEnvironment.Castle, 1)]
    [InlineData(LevelEnvironment.Castle, 3)]
    [InlineData(LevelEnvironment.Castle, 4)]
    [InlineData(LevelEnvironment.Garden, 2)]
    [InlineData(LevelEnvironment.Garden, 3)]
    [InlineData(LevelEnvironment.Garden, 4)]
    public void A_floor_loads_the_tiles_of_no_other_one(string environment, int act)
    {
        using var game = new GameHost();
        var (stage, look) = (new Stage { Camera = new(default, new(1280, 720), 1) }, EnvironmentLook.Of(environment, act));
        game.Scene.Get<WorldCamera>().Size = 1000;   // so that all of it is seen
        foreach (var name in Rooms)
        {
            foreach (var old in game.Get<ILevelContainer>().EnvironmentContainer.Children) old.Destroy();
            var room = new RoomModel("", name, RoomType.Battle);
            game.Get<FloorBuilder>().Build(Surroundings.Of(room, game.Get<RoomTemplates>()).Floor, look);
            game.Run(seconds: .1);
            game.Draw(stage);
        }
        // Names that do not start with "tiles-" are dropped, so pages of other art do not matter.
        // A second tile file, or none, fails the test.
        Assert.Equal([$"tiles-{look.Tiles}-1.qoi"], PagesOf(stage).Select(page => game.Art.Pages[page].File).Where(file => file.StartsWith("tiles-")));
    }

    private static IEnumerable<int> PagesOf(Stage stage)
    {
        stage.Sort();
        // Negative page numbers have to go here, because the caller uses the numbers as indices
        // into Art.Pages.
        return new[] { stage.Ground, stage.Lights, stage.Figures }.SelectMany(quads => quads.Runs.ToArray()).Select(run => run.Page).Where(page => page >= 0).Distinct();
    }
}
