/*
 * Starts a saved run on the level scene and reads the labels below the scene root to check what
 * the player is told on each floor. The floor title has to come and go within three seconds, while
 * the goal line counts floors left behind.
 */
using Brevane.Engine.Interface;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Tests.Hud;

public class FloorNewsTests
{
    [Fact]
    public void Each_floor_tells_its_number_for_a_moment_and_counts_for_the_goal()
    {
        using var game = new GameHost(scene: GameScenes.Level, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.InRun) });
        game.Run(seconds: 1);
        AssertSeen("FLOOR 1");
        // The text is matched by its beginning, so the total after the slash is left open and may
        // change with the run.
        AssertSeen("Clear every floor - <color=#F6E19C>0 / ");
        game.Run(seconds: 2);
        Assert.DoesNotContain("FLOOR 1", Texts());

        game.Get<SignalBus>().Fire(EndLevelSignal.NextLevel);
        game.Run(seconds: 1);
        AssertSeen("FLOOR 2");
        AssertSeen("Clear every floor - <color=#F6E19C>1 / ");

        void AssertSeen(string text) => Assert.Contains(Texts(), seen => seen.StartsWith(text));

        string[] Texts()
        {
            game.Draw(new());
            return [.. game.Scene.Root.FindAllBelow<Label>().Select(label => label.Text)];
        }
    }
}
