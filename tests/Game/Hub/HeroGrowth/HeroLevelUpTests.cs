/*
 * Checks how a hero gains levels and ranks for gold and crystals, and what the hub shows of it.
 * Begin writes level, purse and bag into the save and enters the hub again, so it must come first
 * in each test. Some tests then click through the hero's page, others call the level-up service
 * directly.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.HeroGrowth;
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

    private readonly GameHost _game = new(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });

    /// <summary>
    /// Looked up at each use, so Hero and Health show the state after a level-up and not one kept
    /// from before.
    /// </summary>
    private HeroProgressSaveRecord Hero => Get<HeroesSaveContainer>().Active;

    private float Health => Get<IAllHeroesCharacteristicsProvider>().GetHeroCharacteristics(Hero.HeroId)!.GetStatRx(CharacteristicsType.Health).CurrentValue;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_hero_grows_for_gold_and_crystals_and_only_for_enough_of_both()
    {
        Begin(level: 1, gold: 250, crystals: 150);
        var health = Health;
        _game.Click("HeroButton");
        _game.Click("_levelUpButton");   // 100 gold and 90 crystals
        // 250 - 100 leaves 150 gold, and 150 - 90 leaves 60 crystals.
        Assert.Equal((2u, 150u, 60), (Hero.Level, Get<ISoftMoneyProvider>().Quantity, Get<IUserInventory>().QuantityOf(Crystals)));
        Assert.True(Health > health);

        _game.Click("_levelUpButton");   // 110 gold, but 120 crystals
        // The gold would do, but 60 crystals are short of 120, so neither is taken.
        Assert.Equal((2u, 150u, 60), (Hero.Level, Get<ISoftMoneyProvider>().Quantity, Get<IUserInventory>().QuantityOf(Crystals)));
        Assert.IsType<ErrorPopupConfig>(Get<IPopupSystem>().GetLastPopup());
    }

    [Fact]
    public void A_hero_has_at_once_what_a_new_rank_gives()
    {
        Begin(level: 2 * HeroPassiveProvider.LevelsInRank, gold: 1_000_000, crystals: 0);
        // Begin sets rank 1, but this level is the last of rank 2, so the next one must bring rank
        // 3.
        Hero.Rank = 2;
        foreach (var price in Get<IHeroLevelUpService>().GetLevelUpCost(Hero.HeroId))
            if (price.Item is { } item) Get<IUserInventory>().AddConsumable(new() { Id = item.Id, Quantity = price.Needed });
        Assert.True(Get<IHeroLevelUpService>().TryLevelUp(Hero.HeroId));
        Assert.Equal(3, Hero.Rank);
        var then = Strength();
        _game.Scene.Signals.Fire(MoveToHubSignal.Default);
        _game.Run(seconds: 1);
        // Entering the hub again must change nothing, so the new rank's talents were complete
        // right after the level-up.
        Assert.Equal(Strength(), then);

        PassiveModel[] Strength() => [.. Get<IHeroPassiveProvider>().GetCharacteristics(Hero.HeroId)];
    }

    [Fact]
    public void The_hub_tells_at_once_that_a_hero_can_grow()
    {
        Begin(level: 1, gold: 250, crystals: 150);
        // 250 gold and 150 crystals cover the first price of 100 and 90, so the button is marked
        // without a click.
        Assert.Equal(true, _game.Scene.Get<Piece>("HeroButton")["pin"]);
    }

    [Fact]
    public void A_hero_of_a_level_that_no_row_knows_is_shown_all_the_same()
    {
        Begin(level: 1000, gold: 0, crystals: 0);
        _game.Click("HeroButton");
        Assert.NotNull(_game.Scene.Get<Piece>("_playerHealth")["value"]);
    }

    /// <summary>Enters the hub with a hero of this level, and with so much in the purse and in the bag.</summary>
    private void Begin(uint level, uint gold, int crystals)
    {
        // The hub has to be up before its save is changed.
        _game.Run(seconds: 1);
        (Hero.Level, Hero.Rank, Get<ISoftMoneyProvider>().Quantity) = (level, 1, gold);
        var bag = Get<PlayerGachaInventorySave>().ConsumableItems;
        // Clears the stack of the prepared save, so the bag holds exactly the given number.
        bag.RemoveAll(stack => stack.Id == Crystals);
        bag.Add(new() { Id = Crystals, Rank = 1, Quantity = crystals });
        Get<ISaveManager>().Save(isInstant: true);
        // The hub is entered again so that it shows the values just written.
        _game.Scene.Signals.Fire(MoveToHubSignal.Default);
        _game.Run(seconds: 1);
    }

    private T Get<T>() => _game.Get<T>();
}
