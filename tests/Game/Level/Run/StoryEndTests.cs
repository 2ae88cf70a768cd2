using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Hud;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Tests.Runs;

public class StoryEndTests
{
    [Fact]
    public void Nobody_leaves_the_last_hall_before_the_sun_is_up_and_then_it_stays_morning()
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Read("37") });
        game.Run(seconds: 1);
        Assert.False(game.Get<IStoryModeProgressProvider>().IsStoryTold);
        game.Get<IStoryModeService>().StartMission();
        game.Run(seconds: 2);
        game.Get<ILevelParametersSaveProvider>().CurrentLevelIndex = game.Get<ISegmentProvider>().CurrentSegment!.Floors.Count - 2;
        game.Scene.Signals.Fire(new ExitGateCollisionSignal());
        game.Run(seconds: 3);
        game.BeatAll();
        var (gate, titles) = (game.Scene.Get<ExitGate>(), game.Scene.Get<LevelTitlePopupPresenter>());
        game.GoTo(gate.SceneObject.Position - new Vector2(0, .5f));
        game.Await(() => gate.Light.IsActive);
        Assert.Equal(1, game.Scene.Get<LevelGround>().Dawn, .01f);
        Assert.True(titles.IsShown);

        game.Run(seconds: 1);   // who waited there may look on
        Assert.False(game.Get<IStageEndRewardPopupPresenter>().IsOver);
        game.Press(Key.W);
        game.Await(() => game.Get<IStageEndRewardPopupPresenter>().IsOver);
        game.Run(seconds: .3);
        Assert.False(titles.IsShown);

        game.Release(Key.W);
        game.Click("collectButton");
        AssertMorning();   // on the way
        game.Run(seconds: 2);
        Assert.True(game.Get<IStoryModeProgressProvider>().IsStoryTold);
        AssertMorning();

        void AssertMorning() => Assert.All(
            game.Scene.Root.FindAllBelow<LivingScene>(), scene => Assert.StartsWith("morning", scene.Backdrop, StringComparison.Ordinal));
    }
}
