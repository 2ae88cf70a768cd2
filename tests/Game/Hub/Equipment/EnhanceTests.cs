/*
 * Checks how equipment grows in the hub, by enhancing for gold and scrolls or by feeding on other
 * pieces, along with its breakdown and the texts about stats and talents. The constructor starts a
 * hub for each test and Dispose ends it. Found creates a crossbowman's weapon and puts it into the
 * bag, and the services taken from the host then work on that same bag and purse. Tests take their
 * numbers before acting and compare the differences afterwards.
 */
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Inventory;

public sealed class EnhanceTests : IDisposable
{
    private const string Bram = HeroIdProvider.CrossbowmanBram, Scroll = "id.consumable.scroll.weapon.1.1";

    private readonly GameHost _game = new(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });

    /// <summary>
    /// xUnit makes a new instance for each test, so each one starts from the prepared save with the
    /// hub already running.
    /// </summary>
    public EnhanceTests() => _game.Run(seconds: 1);

    private IUserInventory Bag => Get<IUserInventory>();

    private ISoftMoneyProvider Gold => Get<ISoftMoneyProvider>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_a_hero_wears_grows_on_him_and_is_paid_once_however_often_one_clicks()
    {
        var crossbow = Found(rank: 1, level: 1);
        Get<IHeroEquipService>().Equip(crossbow, Bram);
        // Taken after equipping, so the crossbow's own share is already in the damage and only the
        // growth shows later.
        var (damage, gold, scrolls, items) = (Damage, Gold.Quantity, Bag.QuantityOf(Scroll), Bag.AllGachaItems.Count);

        var better = Get<IEnhanceService>().Enhance(crossbow)!;
        // Enhancing returns a new item, so a second call with the old one finds nothing to improve
        // and gives null.
        Assert.Null(Get<IEnhanceService>().Enhance(crossbow));

        Assert.Equal((2, Bram), (better.Level, better.UsedByHero));
        // One payment of 35 gold and one scroll. The count of items stays, because the better
        // piece takes the old one's place.
        Assert.Equal((gold - 35, scrolls - 1, items), (Gold.Quantity, Bag.QuantityOf(Scroll), Bag.AllGachaItems.Count));
        Assert.Equal(better, Assert.Single(Get<IHeroEquipService>().CurrentHeroEquipment(Bram)));
        // Only the difference between the two levels may be added. Three decimals leave room for
        // float rounding.
        Assert.Equal(damage + better.AdditionalCharacteristics[0].Value - crossbow.AdditionalCharacteristics[0].Value, Damage, 3);
    }

    [Theory]
    [InlineData(1, 10, 10_000)]   // at its last level
    [InlineData(1, 1, 34)]        // one gold short
    public void What_cannot_grow_or_be_paid_costs_nothing(int rank, int level, uint gold)
    {
        var crossbow = Found(rank, level);
        Gold.Quantity = gold;
        var scrolls = Bag.QuantityOf(Scroll);
        Assert.Null(Get<IEnhanceService>().Enhance(crossbow));
        // Found adds to the end of the bag, so the untouched crossbow must still be the last item.
        Assert.Equal((gold, scrolls, crossbow), (Gold.Quantity, Bag.QuantityOf(Scroll), Bag.AllGachaItems[^1]));
    }

    [Fact]
    public void Taken_apart_together_equipment_leaves_one_stack_of_each_kind()
    {
        // Two pieces of rank 1 and one of rank 2 give one stack of scrolls and a stack of jettons
        // for each rank.
        var parts = Get<IGachaEnhanceResourcesProvider>().GetResourcesForBreakdown([Found(1, 1), Found(1, 2), Found(2, 1)]);
        Assert.Equal(["id.consumable.scroll.weapon.1.1", "id.consumable.jetton.weapon.1.1", "id.consumable.jetton.weapon.2.1"], parts.Select(part => part.Id));
        // The two pieces of rank 1 give one jetton each, whatever their level.
        Assert.Equal(2, parts.ElementAt(1).Quantity);
    }

    /// <summary>
    /// An equal or zero next value leaves the arrow out. A chance is shown times 100 as a
    /// percentage, fire damage keeps one decimal (12.34 becomes 12.3), and health is whole (1226.4
    /// becomes 1226).
    /// </summary>
    [Theory]
    [InlineData(CharacteristicsType.Health, 250, 250, "+250")]
    [InlineData(CharacteristicsType.Armor, 3, 4, "+3    <color=#5AFF5A>>    +4")]
    [InlineData(CharacteristicsType.CritChance, .25f, .5f, "+25%    <color=#5AFF5A>>    +50%")]
    [InlineData(CharacteristicsType.FireDamage, 12.34f, 0, "+12.3")]
    [InlineData(CharacteristicsType.Health, 1226.4f, 0, "+1226")]
    public void A_description_tells_what_the_next_level_would_add(CharacteristicsType type, float value, float next, string expected) =>
        Assert.Equal(expected, Get<CharacteristicDescriptionService>().ConfigureDescription(Adds(type, value), Adds(type, next)));

    [Theory]
    [InlineData(5, "5%, 150%, 0%, 50.8, 0%, at 11, at 11, at 11, at 11, at 11")]
    [InlineData(12, "7%, 160%, 4%, 70.9, 4%, at 21, at 21, at 21, at 21, at 21")]
    public void A_hero_knows_what_he_has_of_his_talents_and_that_the_next_rank_will_raise_them(uint level, string expected)
    {
        var hero = Get<IHeroProgressesBank>().GetHeroProgress(Bram)!;
        while (hero.LevelRx.CurrentValue < level) hero.LevelUp(1);
        // The stats are set again from the row of the new level, so that the lines below are
        // worked out from it.
        Get<IAllHeroesCharacteristicsProvider>().GetHeroCharacteristics(Bram)!.ReInitializeBaseStats(Get<IHubEntitiesProvider>().GetHubGameEntities().RowOf(Bram, level)!.MapToStatDtos());
        // A talent above the hero's level shows only where it begins: 11 for a hero of level 5, 21
        // for one of level 12.
        var lines = Get<IHeroPassiveProvider>().GetPassiveModels(Bram).Select(line => line.Level > level ? "at " + line.Level : Get<StatText>().Of(line));
        Assert.Equal(expected, string.Join(", ", lines), ignoreCase: true);
    }

    [Theory]
    [InlineData(1, 1, "1", 2, 0)]           // one like it is worth the first level
    [InlineData(1, 1, "", 1, 0)]
    [InlineData(1, 9, "4", 10, 1)]          // it stops at its last level
    [InlineData(4, 1, "1", 1, .0001f)]      // what is far below it is worth next to nothing
    public void Equipment_grows_on_other_equipment(int rank, int level, string materialRanks, int expectedLevel, float expectedShare)
    {
        // Each digit is the rank of one material of level 1, so an empty string means no material.
        var (item, materials) = (Found(rank, level), materialRanks.Select(material => Found(material - '0', 1)).ToArray());
        var feeding = Get<ItemFeedingService>();
        var result = feeding.Preview(item, materials);
        // The share is the progress towards the next level. At the last level it is full, hence 10
        // and 1.
        Assert.Equal((expectedLevel, expectedShare), (result.Level, MathF.Round(result.Experience / result.Needed, 4)));

        var (gold, count) = (Gold.Quantity, Bag.AllGachaItems.Count);
        // Where Feed gives null, only the preview is checked.
        if (feeding.Feed(item, materials) is not { } grown) return;
        // The materials are used up while the grown item keeps its place in the count.
        Assert.Equal((expectedLevel, count - materials.Length), (grown.Level, Bag.AllGachaItems.Count));
        Assert.Equal(gold - feeding.PriceOf(materials).Quantity, Gold.Quantity);
    }

    [Fact]
    public void All_that_has_gone_into_equipment_passes_on_to_its_like()
    {
        var item = Found(rank: 5, level: 1);
        int[] levels = [.. Enumerable.Range(1, 50)];
        // A piece of level 1 lifts its like to 2, and from 2 to 50 the item reaches the material's
        // own level, so the list reads 2, 2, 3, 4 and so on to 50. Preview leaves the item itself
        // at level 1 for each round.
        Assert.Equal([2, .. levels[1..]], levels.Select(level => Get<ItemFeedingService>().Preview(item, [Found(rank: 5, level)]).Level));
    }

    [Fact]
    public void What_equipment_has_eaten_stays_with_it_as_it_is_enhanced()
    {
        var item = Found(rank: 4, level: 15);
        Gold.Quantity = 100_000;
        // Enough scrolls that only the rules of growth decide whether the later enhancement
        // succeeds.
        Get<IUserInventory>().AddConsumable(new() { Id = Scroll, Quantity = 100, Level = 1, Rank = 1 });
        Get<ItemFeedingService>().Feed(item, [Found(4, 1), Found(4, 1), Found(4, 1)]);
        Assert.Equal((15, 3f), (item.Level, item.CurrentUpgradeValue));   // 79 % of the way, for 4500 gold
        var enhanced = Get<IEnhanceService>().Enhance(item)!;
        // The level rises by one and the 3 gained from three materials is carried over, not reset.
        Assert.Equal((16, 3f), (enhanced.Level, enhanced.CurrentUpgradeValue));
    }

    private float Damage => Get<IAllHeroesCharacteristicsProvider>().GetHeroCharacteristics(Bram)!.GetStatRx(CharacteristicsType.BaseDamage).CurrentValue;

    private static CharacteristicModifier Adds(CharacteristicsType type, float value) =>
        new(value, type, CharacteristicModifierType.AddToBase);

    /// <summary>
    /// The rank and level must exist in the game's data. The same object goes into the bag and back
    /// to the test, so services can find it there.
    /// </summary>
    private GachaItemInfo Found(int rank, int level)
    {
        var item = Get<IGachaItemInfoFactory>().Create(Get<IGachaItemModelsProvider>().GetModel("id.equipment.crossbowman.weapon", rank, level)!);
        Bag.AddGachaItem(item);
        return item;
    }

    private T Get<T>() => _game.Get<T>();
}
