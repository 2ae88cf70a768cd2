/*
 * Hands rewards to the service that puts them into the player's wallet and bag, and checks what
 * arrives. Two forms go in: lines that pair a quantity with a reward model, made by Line, and
 * finished items from the factory, which the multiplier leaves alone. Two more tests look one step
 * earlier, at how loot tables become such lines.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Loot;

public sealed class TakeLootTests : IDisposable
{
    private const string Scroll = "id.consumable.scroll.weapon.1.1", Crossbow = "id.equipment.crossbowman.weapon";

    private readonly GameHost _game = new(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });

    /// <summary>
    /// The host is made by the field initializer, and this second lets the hub start before the
    /// tests use it.
    /// </summary>
    public TakeLootTests() => _game.Run(seconds: 1);

    private IUserInventory Bag => Get<IUserInventory>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Currencies_and_consumables_are_multiplied_and_equipment_comes_once()
    {
        var (gold, scrolls, items) = (Get<ISoftMoneyProvider>().Quantity, Bag.QuantityOf(Scroll), Bag.AllGachaItems.Count);
        var crossbow = Get<IGachaItemModelsProvider>().GetModel(Crossbow, rank: 3)!;
        // With 1.5 the 3 gold become 4.5 and arrive as 4, and the 4 scrolls become 6. The crossbow
        // arrives once, in spite of its quantity of 2 and the multiplier.
        Take(1.5f, Line(3, new CurrencyModel("currency.soft", CurrencyType.SoftMoney)), Line(4, ScrollReward), Line(2, crossbow));

        Assert.Equal((gold + 4, scrolls + 6), (Get<ISoftMoneyProvider>().Quantity, Bag.QuantityOf(Scroll)));
        // New items are added at the end, so skipping the earlier count leaves just what was
        // found.
        var found = Assert.Single(Bag.AllGachaItems.Skip(items));
        Assert.Equal((Crossbow, 3, 1, 30, true), (found.Id, found.Rank, found.Level, found.MaxLevel, found.IsNewItem));
        Assert.NotEmpty(found.AdditionalCharacteristics);
    }

    [Fact]
    public void What_is_ready_made_comes_as_it_is()
    {
        var (scrolls, factory) = (Bag.QuantityOf(Scroll), Get<IGachaItemInfoFactory>());
        var item = factory.Create(Get<IGachaItemModelsProvider>().GetModel(Crossbow, rank: 2, lvl: 12)!);
        // The multiplier of 2 must have no effect here: the 5 scrolls stay 5, and the bag holds
        // the very item that was handed in.
        Take(2, item, factory.Create(ScrollReward.ConsumableItemModel, 5));
        Assert.Same(item, Bag.AllGachaItems[^1]);
        Assert.Equal(scrolls + 5, Bag.QuantityOf(Scroll));
    }

    [Fact]
    public void Nobody_loses_money_by_having_too_much()
    {
        Get<ISoftMoneyProvider>().Quantity = uint.MaxValue - 1;
        // Without a limit, uint would wrap around and leave the player with 3 gold. The sum stops
        // at the largest value instead.
        Take(1, Line(5, new CurrencyModel("currency.soft", CurrencyType.SoftMoney)));
        Assert.Equal(uint.MaxValue, Get<ISoftMoneyProvider>().Quantity);
    }

    [Fact]
    public void Tables_that_pay_together_make_one_line_of_a_kind_and_one_for_each_piece_of_equipment()
    {
        string[] days = ["loot.daily.day1", "loot.daily.day5", "loot.daily.day7"];
        // The three tables are paid in one call, which is what lets their gold be added up to a
        // single line of 1250.
        var lines = Get<ILootService>().GetLootReward(days.Select(Get<ILootProvider>().GetLoot));
        Assert.Equal(1250u, Assert.Single(lines, line => line.Id == "currency.soft").Quantity);
        var equipment = lines.Where(line => line.Id.StartsWith("id.equipment")).ToList();
        Assert.InRange(equipment.Count, 9, 15);
        // Equipment is not stacked: two equal pieces make two lines of one, since each becomes an
        // item with its own level.
        Assert.All(equipment, line => Assert.Equal(1u, line.Quantity));
    }

    [Fact]
    public void A_table_can_mean_the_very_thing_that_it_names()
    {
        var chest = Get<ILootProvider>().GetLoot("chest.tutor");
        // With targetById the result has to contain the crossbow by its own id.
        Assert.Contains(Get<ILootService>().GetLootReward(chest, targetById: true), line => line.Id == Crossbow);
    }

    /// <summary>
    /// Looked up in the game's own tables, so First throws if the scroll is no longer there.
    /// </summary>
    private ConsumableRewardModel ScrollReward =>
        new(Get<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities().ConsumableItemModels.First(item => item.Id == Scroll));

    private static RewardModelLootInfo Line(uint quantity, ILootRewardModel reward) => new(quantity, reward);

    private void Take(float multiplier, params IRewardLootInfo[] rewards) => Get<IPlayerLootTakeService>().TakeLoot(rewards, multiplier: multiplier);

    private T Get<T>() => _game.Get<T>();
}
