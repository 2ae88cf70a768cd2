/*
 * Checks the page of a rewarded advert by keyboard: Escape closes it without a reward, and Enter
 * closes it with one, but only after a wait.
 */
using Brevane.Engine.Input;
using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Adverts;

public class AdvertPageTests
{
    [Fact]
    public void Enter_waits_for_the_reward_and_takes_it_and_Esc_leaves_without()
    {
        using var game = new GameHost(scene: GameScenes.Hub);
        game.Run(seconds: 1);
        var rewards = 0;
        Open();
        game.Tap(Key.Escape, seconds: .5);
        Assert.False(IsOpen());

        Open();
        // Four presses in two seconds come too early and must neither close the page nor pay.
        // After 1.5 seconds more, one press does both, and the reward is paid once.
        for (var presses = 0; presses < 4; presses++) game.Tap(Key.Enter, seconds: .5);
        Assert.Equal((true, 0), (IsOpen(), rewards));
        game.Run(seconds: 1.5);
        game.Tap(Key.Enter, seconds: .5);
        Assert.Equal((false, 1), (IsOpen(), rewards));

        void Open()
        {
            game.Get<IAdsService>().ShowRewardedVideo(_ => rewards++, "Test");
            game.Run(seconds: .3);
        }

        bool IsOpen() => game.Scene.Root.FindBelow<AdvertPage>() is not null;
    }
}
