/*
 * Describes a heap of gold sold for crystals and turns it into loot: GetLootModel adds benefit and
 * bonus and wraps the sum as a single soft-currency reward, built anew on each call.
 */
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Data.Models.Shop;

public interface IGoldShopModel : IIdHolder<string>
{
    /// <summary>The price.</summary>
    uint Crystals { get; }

    uint GoldBenefit { get; }
    uint GoldBonus { get; }
    MarkerType Marker { get; }
    ILootModel GetLootModel();
}

/// <summary>The price and size of a heap of gold.</summary>
public sealed record GoldShopModel : IGoldShopModel
{
    public string Id { get; init; } = "";
    public uint Crystals { get; init; }
    public uint GoldBenefit { get; init; }
    public uint GoldBonus { get; init; }
    public MarkerType Marker { get; init; }

    public ILootModel GetLootModel()
    {
        var gold = GoldBenefit + GoldBonus;
        // The sum goes in twice, as both quantities of the reward: a benefit of 500 with a bonus
        // of 50 gives 550 and 550, and the loot no longer tells the bonus apart.
        return new LootModel("", 100, [new QuantityRewardLootModel(gold, gold, new CurrencyModel("currency.soft", CurrencyType.SoftMoney))]);
    }
}
