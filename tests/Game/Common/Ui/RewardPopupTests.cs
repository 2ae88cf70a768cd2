/*
 * Plays the hub scene in a whole game host and checks that a presented reward is paid, closes its
 * popup and can be read and left by key. Each test gets its host from Begin, presents loot by id
 * and lets the game run before it taps. The hosts of one test share one preferences object, so a
 * second host sees what the first one saved.
 */
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Ui;

public class RewardPopupTests
{
    private readonly IPreferences _preferences = PreparedSaves.Of(PreparedGame.Hub);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]   // the game ends while the reward is still shown
    public void A_reward_is_paid_exactly_once_whether_the_player_confirms_it_or_not(bool confirms)
    {
        // Gold is compared across a restart: the first host is disposed at the end of the block,
        // before the next one starts from the same preferences. The 250 must therefore be in the
        // save, also when nobody confirmed.
        uint before;
        using (var game = Begin())
        {
            before = GoldOf(game);
            game.Get<IRewardPopupPresenter>().Present("loot.daily.day1");
            game.Run(seconds: 1);
            if (confirms) Confirm(game);
        }
        using var next = Begin();
        Assert.Equal(before + 250, GoldOf(next));
    }

    [Fact]
    public void The_first_tap_closes_the_rewards_and_the_hub_hears_of_it_once()
    {
        using var game = Begin();
        var closed = 0;
        game.Scene.Signals.SubscribeRx<HubPopupClosedSignal>(() => closed++);
        game.Get<IRewardPopupPresenter>().Present(["loot.daily.day2", "loot.daily.day7"]);
        game.Run(seconds: 1);
        // At least ten entries are listed before the tap, so a single confirmation has to close
        // them all.
        Assert.True(game.Scene.Get<Listing>("_gachaRewards").SceneObject.Children.Count >= 10);
        Confirm(game);
        Assert.Equal(1, closed);
        Assert.Null(game.Get<IPopupSystem>().GetLastPopup());
    }

    [Fact]
    public void Keys_and_pads_read_what_a_reward_is_and_go_on_from_there()
    {
        using var game = Begin();
        game.Get<IRewardPopupPresenter>().Present("loot.daily.day1");
        game.Run(seconds: 1);
        game.Tap(Key.Up);
        game.Tap(Key.Up);
        Assert.Equal("Gold", game.Scene.Root.FindChild("nameTag")!.Get<Piece>()["value"]);
        game.Tap(Key.Enter, seconds: .3);
        Assert.Null(game.Get<IPopupSystem>().GetLastPopup());
    }

    private static void Confirm(GameHost game)
    {
        // The second click comes before the game runs again. Paying or signalling once per click
        // would show as 500 gold or as two closed popups.
        var screen = game.Scene.Get<Button>("_dim");
        screen.Click();
        screen.Click();
        game.Run(seconds: .3);
    }

    private static uint GoldOf(GameHost game) => game.Get<ISoftMoneyProvider>().Quantity;

    private GameHost Begin()
    {
        var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = _preferences });
        game.Run(seconds: 1);
        return game;
    }
}
