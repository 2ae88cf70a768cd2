using Brevane.Engine.Interface;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.HeroGrowth;

public sealed class HeroLevelUpTests : IDisposable
{
    private const string Crystals = "id.consumable.experience.white.1.1";

    private readonly GameHost _game;

    public HeroLevelUpTests()
    {
        _game = new(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        _game.Run(seconds: 1);
        Bag.RemoveAll(stack => stack.Id == Crystals);
        Click("HeroButton");
    }

    private List<ConsumableItemInfo> Bag => Get<PlayerGachaInventorySave>().ConsumableItems;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_hero_grows_for_gold_and_crystals_and_only_for_enough_of_both()
    {
        var hero = Get<HeroesSaveContainer>().Active;
        (hero.Level, hero.Rank) = (1, 1);
        Get<ISoftMoneyProvider>().Quantity = 250;
        Bag.Add(new() { Id = Crystals, Quantity = 150 });

        Click("_levelUpButton");   // 100 gold and 90 crystals
        Assert.Equal((2u, 150u, 60), (hero.Level, Get<ISoftMoneyProvider>().Quantity, Bag.Find(stack => stack.Id == Crystals)!.Quantity));

        Click("_levelUpButton");   // 110 gold, but 120 crystals
        Assert.Equal((2u, 150u, 60), (hero.Level, Get<ISoftMoneyProvider>().Quantity, Bag.Find(stack => stack.Id == Crystals)!.Quantity));
        Assert.IsType<ErrorPopupConfig>(Get<IPopupSystem>().GetLastPopup());
    }

    [Fact]
    public void The_hub_tells_at_once_that_a_hero_can_grow()
    {
        (Get<HeroesSaveContainer>().Active.Level, Get<ISoftMoneyProvider>().Quantity) = (1, 250);
        Bag.Add(new() { Id = Crystals, Quantity = 150 });
        Get<ISaveManager>().Save(isInstant: true);
        _game.Scene.Signals.Fire(MoveToHubSignal.Default);
        _game.Run(seconds: 1);
        Assert.Equal(true, _game.Scene.Get<Piece>("HeroButton")["pin"]);
    }

    [Fact]
    public void A_hero_of_a_level_that_no_row_knows_is_shown_all_the_same()
    {
        Click("backButton");
        Get<HeroesSaveContainer>().Active.Level = 1000;
        Click("HeroButton");
        Assert.NotNull(_game.Scene.Get<Piece>("_playerHealth")["value"]);
    }

    private void Click(string name)
    {
        _game.Scene.Get<Button>(name).Click();
        _game.Run(seconds: .3);
    }

    private T Get<T>() => _game.Scene.Services.Resolve<T>();
}
