using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Play;

/// <summary>Does in the hub what makes the next run easier, as whoever follows its marks and lessons would.</summary>
internal sealed class HubVisit(GameHost game, Player player)
{
    private const int MostTaps = 200;

    /// <summary>What leads on from a chest, from a list of rewards and from a message, the first of them that is there.</summary>
    private static readonly string[] Onward = ["_skip", "_dim"];

    private IPopupSystem Popups => Get<IPopupSystem>();

    /// <summary>Takes all that waits.</summary>
    public void TakeAll()
    {
        GoOn();   // what earlier acts owe
        TakeEach("actReward");
        Visit("DailyBonusButton", "_claimRewardButton");
        Visit("ShopButton", "_freeBuyButton");
        Visit("MissionButton", "claimButton", "mainClaimButton");
    }

    /// <summary>Does what the lessons of the hub ask for, and puts away what that brings. They may end in the next run.</summary>
    public void Learn()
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

    /// <summary>Spends what the last run brought.</summary>
    public void Grow()
    {
        var levels = Get<IHeroLevelUpService>();
        if (!levels.CanLevelUp(Get<HeroesSaveContainer>().Active.HeroId)) return;
        player.Click("HeroButton");
        while (levels.CanLevelUp(Get<HeroesSaveContainer>().Active.HeroId)) player.Click("_levelUpButton");
        player.Click("backButton");
    }

    /// <summary>Puts on the best of what he has found, takes apart what is no better, and enhances what he wears.</summary>
    public void Dress()
    {
        var hero = Get<HeroesSaveContainer>().Active.HeroId;
        player.Click("InventoryButton");
        while (FindSlot(item => IsBetter(item, hero)) is { } better)
        {
            better.Button.Click();
            player.Click("_equipButton");
        }
        foreach (var worn in game.Scene.Root.FindAllBelow<GachaSlot>().Where(slot => slot.SceneObject.Name.StartsWith("_gachaSlots.")).ToArray())
            for (; worn.HasNotification; player.Click("_enhanceButton")) worn.Button.Click();
        player.Click("SelectItemTypeButton.Breakdown");
        foreach (var slot in game.Scene.Get<ItemList>().Slots.Where(slot => IsFor((GachaItemInfo)slot.GachaItemInfo!, hero))) slot.Button.Click();
        if (game.Scene.Get<Button>("breakdownButton").IsInteractable)
        {
            player.Click("breakdownButton");
            game.Scene.Root.FindAllBelow<Button>().Last().Click();   // yes
            player.Wait();
            player.Click("_dim");
        }
        player.Click("backButton");
    }

    /// <summary>Turns the pages of the heroes' book to the one he wants, if the player has her.</summary>
    public void Choose(string heroId)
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

    private bool IsBetter(GachaItemInfo item, string hero) => !item.IsEquipped && IsFor(item, hero) &&
        (EquipController.PlaceOf(item, Get<IHeroEquipService>().CurrentHeroEquipment(hero)).Old is not { } old || (item.Rank, item.Level).CompareTo((old.Rank, old.Level)) > 0);

    private static bool IsFor(GachaItemInfo item, string hero) => string.IsNullOrEmpty(item.OnlyForHeroId) || item.OnlyForHeroId == hero;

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
