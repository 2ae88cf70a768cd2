/*
 * Presses the level-up button on the hero page close to its edge and counts the clicks it reports.
 * The pointer stays where it is while the button sinks away beneath it.
 */
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Hub;

/// <summary>A button that gives way under a press is still the one that was pressed.</summary>
public class PressedEdgeTests
{
    [Theory]
    [InlineData(.5f, .03f)]
    [InlineData(.015f, .5f)]
    [InlineData(.985f, .5f)]
    public void A_click_is_heard_wherever_the_button_lights(float x, float y)
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        game.Run(seconds: 1);
        game.Click("HeroButton");
        game.Run(seconds: 1);
        var button = game.Scene.Get<Button>("_levelUpButton");
        // Measured before the press, while the button has its full size.
        var frame = button.Element.Frame.OnCanvas;
        var heard = 0;
        button.Clicked += () => heard++;
        game.Point(new(frame.X + frame.Width * x, frame.Y + frame.Height * y));
        game.Run(seconds: .2);
        game.Press(MouseButton.Left);
        game.Run(seconds: .15);   // it has sunk by then
        game.Release(MouseButton.Left);
        game.Run(seconds: .2);
        Assert.Equal(1, heard);
    }
}
