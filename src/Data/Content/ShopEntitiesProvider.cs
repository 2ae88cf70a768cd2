/*
 * Builds the offers of the hub's shop and the loot that its crystal packs pay. Both come from the
 * one Crystals array, so the amount that is shown and the amount that is paid stay equal.
 * LootTable spreads GetLootModels into its own list, where the chests of this shop also have their
 * rows.
 */
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Shop;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>The offers of the hub's shop. Chests cost gold or crystals, crystals cost money, gold costs crystals.</summary>
internal static class ShopEntitiesProvider
{
    private const string Panel = "ui.hero.shop.panel";

    /// <summary>
    /// The order counts: the position makes the purchase id, from iap.hard.1 for TinyOfGem to
    /// iap.hard.6 for VaultOfGem. A pack put in between would shift the ids of those after it, so
    /// they would no longer fit their prices.
    /// </summary>
    private static readonly (string Name, uint Amount, float Dollars)[] Crystals =
    [
        ("TinyOfGem", 220, 1.99f), ("FistfulOfGem", 610, 4.99f), ("BucketOfGem", 1340, 9.99f), ("ChestOfGem", 2800, 19.99f),
        ("HeapOfGem", 7370, 49.99f), ("VaultOfGem", 15710, 99.99f),
    ];

    /// <summary>
    /// The id must be the one that CrystalPack builds, here reward.gem.TinyOfGem for 220 crystals.
    /// </summary>
    public static IEnumerable<ILootModel> GetLootModels() =>
        from pack in Crystals
        select new LootModel(
            $"reward.gem.{pack.Name}", 100,
            [new QuantityRewardLootModel(pack.Amount, pack.Amount, new CurrencyModel("currency.hard", CurrencyType.HardMoney))]);

    /// <summary>
    /// A pack holds ten times the loot of its chest for less than ten times the price: 2200 against
    /// 2500 gold, and 900 against 1000 crystals.
    /// </summary>
    public static IEnumerable<IHubShop> GetHubShopModels() =>
    [
        Chest("CommonChest", "Common", 250, CurrencyType.SoftMoney),
        Chest("CommonChest.Pack", "Common.Pack", 2200, CurrencyType.SoftMoney),
        Chest("EpicChest", "Epic", 100, CurrencyType.HardMoney),
        Chest("EpicChest.Pack", "Epic.Pack", 900, CurrencyType.HardMoney),
        .. Crystals.Select((pack, index) => CrystalPack(pack.Name, pack.Amount, new($"iap.hard.{index + 1}", pack.Dollars))),
        Gold("TinyOfGold", "tinyOfGold"),
        Gold("SackOfGold", "sackOfGold"),
        Gold("ChestOfGold", "chestOfGold", MarkerType.Popular),
        Gold("AChestsOfGold", "aChestsOfGold"),
        Gold("CartOfGold", "cartOfGold"),
        Gold("MountainOfGold", "mountainOfGold", MarkerType.Best),
    ];

    /// <summary>
    /// The loot part must complete an id of LootTable: Common.Pack leads to chest.loot.Common.Pack.
    /// The last argument loses its dots, so CommonChest.Pack becomes CommonChestPack, while the
    /// text id keeps them.
    /// </summary>
    private static HubShop Chest(string name, string loot, uint price, CurrencyType currency) => new(
        $"{Panel}.chest.{name}", null, null, new SimpleCost(new CurrencyModel("", currency, price)), MarkerType.None, ShopSelectorItemType.Chest,
        $"chest.loot.{loot}", null, name.Replace(".", ""));

    private static HubShop CrystalPack(string name, uint amount, CostMoney price) => new(
        $"{Panel}.gem.{name}", null, new SimpleBenefit(new CurrencyModel("", CurrencyType.HardMoney, amount)), price, MarkerType.None,
        ShopSelectorItemType.Gem, $"reward.gem.{name}", null, name);

    // Its price comes from the table of gold when it is shown.
    private static HubShop Gold(string name, string balance, MarkerType marker = MarkerType.None) => new(
        $"{Panel}.gold.{name}", $"id.gold.{balance}", null, new SimpleCost(new CurrencyModel("", CurrencyType.HardMoney)), marker,
        ShopSelectorItemType.Gold, $"reward.gold.{name}", $"{Panel}.packs.bonusGold", name);
}
