/*
 * Buys from the shop pages of the hub and compares what the player owns before and after. Begin
 * starts a host and opens a page, Buy presses an offer, SayYes agrees to the question, and Own
 * reads gold, crystals and the number of pieces. The preferences belong to the test instance and
 * not to the host, so a second Begin in the same test goes on from what the first game saved. Each
 * test disposes the hosts it begins.
 */
using Brevane.Engine.Audio;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Shop;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Shop;

public class ShopTests
{
    private readonly IPreferences _preferences = PreparedSaves.Of(PreparedGame.Middle);   // 8000 gold, 160 crystals
    private readonly SilentPlayer _sounds = new();

    /// <summary>
    /// Offer 1 takes 2200 of the 8000 gold and gives ten pieces. Offer 2 takes 100 of the 160
    /// crystals, which leaves 60, and gives one piece.
    /// </summary>
    [Theory]
    [InlineData(1, 2200, 0, 10)]
    [InlineData(2, 0, 100, 1)]
    public void A_chest_costs_what_it_says_and_a_game_that_ends_then_has_the_price_paid_and_the_chest_opened(int offer, int gold, int crystals, int pieces)
    {
        (uint Gold, uint Crystals, int Pieces) before;
        // The block ends this game right after the yes, before the chest is clicked through. What
        // the next host owns can therefore come only from the preferences.
        using (var game = Begin<ChestsShopPage>())
        {
            before = Own(game);
            Buy(game, offer);
            Assert.Equal(before, Own(game));   // asked first
            SayYes(game);
        }
        using var next = Begin<ChestsShopPage>();
        Assert.Equal((before.Gold - gold, before.Crystals - crystals, before.Pieces + pieces), Own(next));
    }

    [Theory]
    [InlineData(false)]   // he goes on clicking
    [InlineData(true)]
    public void A_quick_yes_buys_only_if_the_mouse_was_led_to_it(bool isLed)
    {
        using var game = Begin<ChestsShopPage>();
        var before = Own(game);
        Buy(game, offer: 1);
        // A first question is opened only to learn where its yes lies, and is closed again with
        // Escape.
        var yes = game.Scene.Root.FindAllBelow<ButtonPopupComponent>()[^1].SceneObject.Get<Element>().Frame.OnCanvas.Centre;
        game.Tap(Key.Escape, seconds: .3);
        // The pointer is placed before the question opens: either away from the yes or exactly
        // where it will appear. In the second case the clicks below come from a mouse that never
        // moved, and none of them may buy.
        game.Point(isLed ? default : yes);
        Buy(game, offer: 1);
        // Up to three clicks, 0.2 seconds apart. The loop stops as soon as something has changed,
        // so a purchase is not followed by further clicks.
        for (var clicks = 0; clicks < 3 && Own(game) == before; clicks++)
        {
            game.Click(yes);
            game.Run(seconds: .2);
        }
        Assert.Equal(isLed, Own(game) != before);
    }

    [Fact]
    public void A_bought_chest_is_heard_from_the_coins_to_what_it_holds()
    {
        using var game = Begin<ChestsShopPage>();
        Buy(game, offer: 2);
        SayYes(game);
        game.Click("_clickedImage");
        // Other sounds are left out and Distinct keeps the first of each name, so this compares
        // the order in which the three are first heard.
        Assert.Equal(["CoinsSpend", "ChestOpen", "RewardShow"], _sounds.Played.Where(sound => sound is "CoinsSpend" or "ChestOpen" or "RewardShow").Distinct());
    }

    [Fact]
    public void Who_cannot_pay_is_told_and_not_asked()
    {
        using var game = Begin<ChestsShopPage>();
        // With 160 crystals the price cannot be met, so the popup on top must be the error and
        // there is no question to agree to.
        Buy(game, offer: 3);   // 900 crystals
        Assert.IsType<ErrorPopupConfig>(game.Get<IPopupSystem>().GetLastPopup());
    }

    [Fact]
    public void The_first_chest_is_free_once_in_a_game()
    {
        using (var game = Begin<ChestsShopPage>())
        {
            var before = Own(game);
            game.Click("_freeBuyButton");
            Assert.Equal((before.Gold, before.Pieces + 1), (Own(game).Gold, Own(game).Pieces));
        }
        // A second game on the same preferences: the free chest must be remembered as taken, so no
        // button of that name may be found.
        using var next = Begin<ChestsShopPage>();
        Assert.DoesNotContain(next.Scene.Root.FindAllBelow<Button>(), button => button.SceneObject.Name == "_freeBuyButton");
    }

    [Fact]
    public void Gold_costs_crystals_and_comes_with_its_bonus()
    {
        using var game = Begin<GoldShopPage>();
        var before = Own(game);
        Buy(game, offer: 1);
        SayYes(game);
        // 120 of 160 crystals leave 40, and 8000 gold become 9300; the 1300 already include the
        // bonus.
        Assert.Equal((before.Gold + 1300, before.Crystals - 120), (Own(game).Gold, Own(game).Crystals));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 220)]
    public void Packs_for_money_are_sold_only_in_the_test_store(bool hasTestStore, int crystals)
    {
        using var game = Begin<CrystalsShopPage>(hasTestStore);
        var before = Own(game).Crystals;
        Buy(game, offer: 0);
        // Without the test store there is nothing to agree to, and pressing the offer must leave
        // the crystals as they were.
        if (hasTestStore) SayYes(game);
        Assert.Equal(before + crystals, Own(game).Crystals);
    }

    private static (uint Gold, uint Crystals, int Pieces) Own(GameHost game) => (
        game.Get<ISoftMoneyProvider>().Quantity, game.Get<IHardMoneyProvider>().Quantity,
        game.Get<IUserInventory>().AllGachaItems.Count);

    /// <summary>
    /// The offer is its place among the children of "_content", counted from zero. The button is
    /// pressed directly and not through the mouse, so the pointer stays where a test has put it.
    /// </summary>
    private static void Buy(GameHost game, int offer)
    {
        game.Scene.Get<Listing>("_content").SceneObject.Children[offer].FindChild("_buttonBuy")!.Get<Button>().Click();
        game.Run(seconds: .3);
    }

    /// <summary>
    /// Takes the last button whose role includes Go, as others may lie below the popup. Last throws
    /// if there is none, so a missing question fails the test here.
    /// </summary>
    private static void SayYes(GameHost game) => game.Click(game.Scene.Root.FindAllBelow<Button>().Last(button => button.Role.HasFlag(ButtonRole.Go)));

    /// <summary>
    /// The hub gets a second to come up before the page is opened, and the page 0.3 seconds to
    /// appear. The caller owns the host returned.
    /// </summary>
    private GameHost Begin<TPage>(bool hasTestStore = false) where TPage : Page
    {
        var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = _preferences, Sounds = _sounds, HasTestStore = hasTestStore });
        game.Run(seconds: 1);
        game.Get<Pages>().Open<TPage>();
        game.Run(seconds: .3);
        return game;
    }
}
