using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Shop;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Play;

/// <summary>Does in the hub what makes the next run easier, as whoever follows its marks and lessons would.</summary>
internal sealed class HubVisit(GameHost game, Player player)
{
    private const int MostTaps = 200;

    /// <summary>How much of the next level's price he keeps when he buys a chest.</summary>
    private const double Kept = 1.5;

    /// <summary>What leads on from a chest, from a list of rewards and from a message, the first of them that is there.</summary>
    private static readonly string[] Onward = ["_clickedImage", "_dim"];

    private IPopupSystem Popups => Get<IPopupSystem>();

    private string Hero => Get<HeroesSaveContainer>().Active.HeroId;

    /// <summary>All that a sensible player does between two runs.</summary>
    /// <param name="hero">Whom he would like to play, once she is there.</param>
    public void Prepare(string? hero)
    {
        Learn();
        if (game.Scene.Name != GameScenes.Hub) return;
        if (hero is not null) Choose(hero);
        TakeAll();
        Learn();   // a new hero brings a lesson
        BuyChests(CurrencyType.HardMoney);
        Dress();
        Grow();
        Enhance();
        if (BuyChests(CurrencyType.SoftMoney)) Dress();
    }

    /// <summary>Sets out on the next mission.</summary>
    /// <returns>Whether a run has begun.</returns>
    public bool SetOut()
    {
        for (var clicks = 0; clicks < 3 && game.Scene.Name == GameScenes.Hub; clicks++) player.Click("_startSmMissionButton");   // it opens acts, too
        return game.Scene.Name == GameScenes.Level;
    }

    /// <summary>Takes all that waits.</summary>
    private void TakeAll()
    {
        GoOn();   // what earlier acts owe
        TakeEach("actReward");
        Visit("DailyBonusButton", "_claimRewardButton");
        Visit("ShopButton", "_freeBuyButton");
        Visit("MissionButton", "claimButton", "mainClaimButton");
    }

    /// <summary>Does what the lessons of the hub ask for, and puts away what that brings. They may end in the next run.</summary>
    private void Learn()
    {
        for (var idle = 0; idle < 3 && game.Scene.Name == GameScenes.Hub;)
        {
            player.Wait();
            if (game.Scene.Name != GameScenes.Hub) return;
            idle++;
            if (game.Scene.Root.FindBelow<Spotlight>() is { Holes: [var hole, ..] } light)
            {
                var read = light.SceneObject.FindChild("_okButton")!;
                game.Point(read.IsActive ? read.Get<Element>().Frame.OnCanvas.Centre : hole.Centre);
                game.Press(MouseButton.Left);
                player.Step(1);
                game.Release(MouseButton.Left);
                idle = 0;
            }
            else if (game.PutAway()) idle = 0;
        }
        player.Click("backButton");
    }

    /// <summary>Spends on levels what the last run brought.</summary>
    public void Grow()
    {
        var levels = Get<IHeroLevelUpService>();
        if (!levels.CanLevelUp(Hero)) return;
        player.Click("HeroButton");
        for (var taps = 0; taps < MostTaps && levels.CanLevelUp(Hero); taps++) player.Click("_levelUpButton");
        player.Click("backButton");
    }

    /// <summary>Puts on the best of what he has found, and takes apart what is no better.</summary>
    private void Dress()
    {
        var wardrobe = new Wardrobe(Get<IUserInventory>(), Get<IHeroEquipService>(), Get<IGachaItemModelsProvider>());
        player.Click("InventoryButton");
        for (var taps = 0; taps < MostTaps && FindSlot(wardrobe.UpgradesFor(Hero).Contains) is { } better; taps++)
        {
            better.Button.Click();
            player.Click("_equipButton");
        }
        player.Click("SelectItemTypeButton.Breakdown");
        foreach (var slot in game.Scene.Get<ItemList>().Slots.Where(slot => IsForHero((GachaItemInfo)slot.GachaItemInfo!))) slot.Button.Click();
        if (game.Scene.Get<Button>("breakdownButton").IsInteractable)
        {
            player.Click("breakdownButton");
            game.Scene.Root.FindAllBelow<Button>().Last().Click();   // yes
            player.Wait();
            player.Click("_dim");
        }
        player.Click("backButton");
    }

    /// <summary>Enhances what he wears, the lowest first.</summary>
    private void Enhance()
    {
        player.Click("InventoryButton");
        for (var taps = 0; taps < MostTaps && LowestThatCanGrow() is { } slot; taps++)
        {
            slot.Button.Click();
            player.Click("_enhanceButton");
        }
        player.Click("backButton");
    }

    private GachaSlot? LowestThatCanGrow() => game.Scene.Root.FindAllBelow<GachaSlot>()
        .Where(slot => slot.SceneObject.Name.StartsWith("_gachaSlots.") && slot.GachaItemInfo is GachaItemInfo item && Get<IEnhanceService>().CanEnhance(item))
        .MinBy(slot => ((GachaItemInfo)slot.GachaItemInfo!).Level);

    /// <summary>Buys single chests with what the next level does not need.</summary>
    /// <returns>Whether he has bought one.</returns>
    private bool BuyChests(CurrencyType currency)
    {
        var chests = Get<IHubEntitiesProvider>().GetHubGameEntities().HubShops.Where(item => item.ItemType == ShopSelectorItemType.Chest).ToList();
        var place = chests.FindIndex(chest => ((ISimpleCost)chest.CostType).CurrencyModel.CurrencyType == currency);
        if (!CanSpare(chests[place], currency)) return false;
        player.Click("ShopButton");
        for (var taps = 0; taps < MostTaps && CanSpare(chests[place], currency); taps++)
        {
            game.Scene.Get<Listing>("_content").SceneObject.Children[place].FindChild("_buttonBuy")!.Get<Button>().Click();
            player.Wait();
            game.Scene.Root.FindAllBelow<ButtonPopupComponent>().Last().Button.Click();   // yes
            player.Wait();
            GoOn();
        }
        player.Click("backButton");
        return true;
    }

    private bool CanSpare(IHubShop chest, CurrencyType currency)
    {
        var price = Get<IHubShopBuyService>().PriceOf(chest);
        if (currency == CurrencyType.HardMoney) return Get<IHardMoneyProvider>().Quantity >= price;
        var level = Get<IHeroLevelUpService>().GetLevelUpCost(Hero).FirstOrDefault(payment => payment.Item is null)?.Needed ?? 0;
        return Get<ISoftMoneyProvider>().Quantity >= price + Kept * level;
    }

    /// <summary>Turns the pages of the heroes' book to the one he wants, if the player has her.</summary>
    private void Choose(string heroId)
    {
        var heroes = Get<HeroesSaveContainer>();
        if (heroes.Active.HeroId == heroId || heroes.AvailableHeroes.GetValueOrDefault(heroId) is not { IsOpen: true }) return;
        player.Click("HeroButton");
        for (var page = 0; page < heroes.AvailableHeroes.Count && heroes.Active.HeroId != heroId; page++)
        {
            player.Click("nextButton");
            player.Click("_selectHeroButton");
        }
        player.Click("backButton");
    }

    /// <summary>The list begins with the best of each kind.</summary>
    private GachaSlot? FindSlot(Func<GachaItemInfo, bool> isWanted) =>
        game.Scene.Get<ItemList>().Slots.FirstOrDefault(slot => slot.GachaItemInfo is GachaItemInfo item && isWanted(item));

    private bool IsForHero(GachaItemInfo item) => string.IsNullOrEmpty(item.OnlyForHeroId) || item.OnlyForHeroId == Hero;

    private void Visit(string way, params string[] rewards)
    {
        if (Find(way) is null) return;
        player.Click(way);
        foreach (var reward in rewards) TakeEach(reward);
        for (; Popups.GetLastPopup() is not null; player.Wait()) player.Tap(Key.Escape);
    }

    private void TakeEach(string reward)
    {
        for (var taps = 0; taps < MostTaps && Find(reward) is { } button; taps++)
        {
            button.Click();
            player.Wait();
            GoOn();
        }
    }

    private void GoOn()
    {
        for (var taps = 0; taps < MostTaps && Onward.Select(Find).FirstOrDefault(button => button is not null) is { } next; taps++)
        {
            next.Click();
            player.Wait();
        }
    }

    private Button? Find(string name) => game.Scene.Root.FindAllBelow<Button>().Find(button => button.IsInteractable && button.SceneObject.Name == name);

    private T Get<T>() => game.Get<T>();
}
