/*
 * Creates each screen of the library in turn and draws it at six window sizes, from 3440 x 1440 to
 * an upright 800 x 1200. Nothing is asserted, so only an exception makes the test fail.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Tests.Ui;

public class WindowShapeTests
{
    [Fact]
    public void Every_screen_can_be_drawn_in_a_window_of_any_shape()
    {
        using var game = new GameHost(scene: GameScenes.Start);
        var (layer, stage) = (game.Scene.Root.ScreenLayer(), new Stage());
        foreach (var name in game.Get<ScreenLibrary>().Screens)
        {
            var screen = layer.Create("Screens/" + name);
            foreach (var (width, height) in new[] { (1280, 720), (1720, 720), (1366, 768), (1280, 1024), (3440, 1440), (800, 1200) })
            {
                stage.Clear();
                stage.Camera = new(default, new(width, height), 1);
                game.Draw(stage);
            }
            // Destroyed and stepped before the next one is created, so that screens do not pile up
            // on the layer.
            screen.Destroy();
            game.Step();
        }
    }
}
