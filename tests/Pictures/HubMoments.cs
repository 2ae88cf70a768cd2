using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.Chests;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Shop;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What a player sees from the title on until a run begins.</summary>
internal static class HubMoments
{
    public static readonly Dictionary<string, Action<GameHost>> All = new()
    {
        ["title"] = game => game.Run(seconds: 1),
        ["loading"] = game => game.Enter(seconds: .1),
        ["loading-level"] = game =>
        {
            game.Enter(seconds: 1);
            game.Scene.Get<Button>("_startSmMissionButton").Click();
            game.Run(seconds: .2);
        },
        ["hub"] = game => game.Enter(seconds: 1.5),
        ["hub-settings"] = game => game.EnterAndClick("SettingsButton"),
        ["hub-hero"] = game => game.EnterAndClick("HeroButton"),
        ["hub-act"] = game =>
        {
            game.Enter(seconds: 1);
            game.Get<IStoryModeProgressProvider>().TrySetNextMission(8);
            game.Run(seconds: 1);
        },
        ["hub-name"] = game =>
        {
            game.Enter(seconds: 1);
            game.Input.Mouse.MoveTo(game.Scene.Root.FindAllBelow<Button>().First(reward => reward.SceneObject.Name == "actReward").Element.Frame.OnCanvas.Centre);
            game.Run(seconds: .2);
        },
        ["hub-act-done"] = game =>
        {
            game.Enter(seconds: 1);
            game.Get<IStoryModeProgressProvider>().TrySetNextMission(23);
            game.Run(seconds: 1);
        },
        ["hub-reward"] = game =>
        {
            game.Enter(seconds: 1);
            game.Get<IStoryModeProgressProvider>().TrySetNextMission(8);
            game.Run(seconds: .5);
            game.Scene.Get<Button>("actReward").Click();
            game.Run(seconds: 1);
        },
        ["hub-chest"] = game => OpenChest(game),
        ["hub-chest-bursts"] = game => OpenChest(game, seconds: .12),
        ["hub-chest-open"] = game => OpenChest(game, seconds: 2),
        ["hub-chest-shakes"] = game =>
        {
            game.Enter(seconds: 1);
            game.Get<IOpenChestPopupPresenter>().PresentOpenChestPopup(new() { TimeLootBoxType = TimeLootBoxType.Epic, LootId = "timelootbox.epic.loot" }, isFromRun: true);
            Tap(game, seconds: 1.2);
        },
        ["hub-chest-hero"] = game => OpenChestWithHero(game, seconds: 1.6),
        ["hub-short"] = game =>
        {
            Open(game, typeof(ChestsShopPage));
            game.Scene.Get<Listing>("_content").SceneObject.Children[3].FindChild("_buttonBuy")!.Get<Button>().Click();
            game.Run(seconds: .4);
        },
        ["hub-chests"] = game => OpenChest(game, quantity: 10, seconds: 2),
        ["hub-shop-question"] = game =>
        {
            Open(game, typeof(ChestsShopPage));
            game.Scene.Get<Listing>("_content").SceneObject.Children[2].FindChild("_buttonBuy")!.Get<Button>().Click();
            game.Run(seconds: .5);
        },
        ["hub-advert"] = game =>
        {
            game.Enter(seconds: 1);
            game.Get<IAdsService>().ShowRewardedVideo(_ => { }, "Picture");
            game.Run(seconds: 1.2);
        },
        ["hub-gifts"] = game =>
        {
            game.Enter(seconds: 1);
            game.Get<IRewardPopupPresenter>().Present(["loot.daily.day5", "loot.daily.day6", "loot.daily.day7"]);
            game.Run(seconds: 1.5);
        },
        ["hub-language"] = game => game.EnterAndClick("SettingsButton", "_LanguageButton"),
        ["hub-language-question"] = game => game.EnterAndClick("SettingsButton", "_LanguageButton", "SquareButtonLanguage"),
        ["hub-error"] = game =>
        {
            game.Enter(seconds: 1);
            game.Get<IExceptionHandler>().Handle(new InvalidOperationException("The rat king has eaten the map"));
            game.Run(seconds: 1);
        },
        ["hub-save-failed"] = game =>
        {
            game.Enter(seconds: 1);
            game.Scene.Signals.Fire(new SaveFailedSignal());
            game.Run(seconds: 1);
        },
        ["hub-rate"] = game =>
        {
            game.Enter(seconds: 1);
            game.Get<IRateUsPopupPresenter>().Show();
            game.Run(seconds: .5);
            game.Scene.Get<Button>("_rateStars.2").Click();
            game.Run(seconds: .5);
        },
    };

    /// <summary>All pages but those that are about something, which has to be chosen first.</summary>
    public static readonly Dictionary<string, Action<GameHost>> EachPage = PageClasses.All
        .Where(page => page.Value != typeof(EnhancePage) && page.Value != typeof(AdvertPage))
        .ToDictionary(page => page.Key, page => new Action<GameHost>(game => Open(game, page.Value)));

    /// <param name="seconds">How long ago it was tapped, if it was.</param>
    private static void OpenChest(GameHost game, int quantity = 1, double? seconds = null)
    {
        game.Enter(seconds: 1);
        Open(game, game.Get<IOpenChestPopupPresenter>(), quantity, seconds);
    }

    private static void Open(GameHost game, IOpenChestPopupPresenter chests, int quantity, double? seconds)
    {
        chests.PresentOpenChestPopup(new() { TimeLootBoxType = TimeLootBoxType.Epic }, LootboxTypes.HardLootbox, quantity);
        if (seconds is { } ago) Tap(game, ago);
        else game.Run(seconds: 1);
    }

    private static void Tap(GameHost game, double seconds)
    {
        game.Run(seconds: .6);
        game.Scene.Get<Button>("_clickedImage").Click();
        game.Run(seconds);
    }

    /// <summary>No pool holds one, so there is one that does.</summary>
    private static void OpenChestWithHero(GameHost game, double seconds)
    {
        game.Enter(seconds: 1);
        var hero = game.Get<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities().LootModels.OfType<IHeroLootModel>().First();
        var gold = new RewardModelLootInfo(500, new CurrencyModel("currency.soft", CurrencyType.SoftMoney));
        var pool = new HeroPool([new RewardModelLootInfo(1, new HeroRewardModel(hero)), gold]);
        Open(game, game.Scene.Services.Create<OpenChestPopupPresenter>(pool), quantity: 1, seconds);
    }

    private sealed record HeroPool(IReadOnlyList<IRewardModelLootInfo> Loot) : ILootboxLootProvider
    {
        public IReadOnlyList<IRewardModelLootInfo> GetLoot(LootboxTypes lootboxType, int lootboxQuantity) => Loot;
    }

    private static void Open(GameHost game, Type page)
    {
        game.Enter(seconds: 1);
        game.Get<Pages>().Open(page);
        game.Run(seconds: 1);
    }
}
