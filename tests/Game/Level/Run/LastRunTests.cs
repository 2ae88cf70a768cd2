using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Runs;

public class LastRunTests
{
    [Fact]
    public void The_last_run_of_each_act_can_be_won()
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        game.Run(seconds: 1);
        foreach (var mission in new[] { 10, 22, 35 })
        {
            var story = game.Get<IStoryModeProgressProvider>();
            if (story.IsActComplectedRx.CurrentValue) story.MoveToNextAct();
            story.TrySetNextMission(mission);
            Assert.Equal(mission, story.CurrentMissionIndex);
            game.Get<IStoryModeService>().StartMission();
            game.Run(seconds: 2);
            game.WinRun();
            game.LeaveVictory();
            Assert.Equal(GameScenes.Hub, game.Scene.Name);
        }
    }
}
