using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Inventory;

/// <param name="Experience">Within the level.</param>
/// <param name="Needed">From this level to the next.</param>
internal readonly record struct FeedingResult(int Level, float Experience, float Needed);

/// <summary>Lets equipment grow on other equipment, which is used up.</summary>
internal sealed class ItemFeedingService(
    IUserInventory inventory, IGachaItemDisassembleValueProvider values, IGachaItemModelsProvider equipment, IGachaItemInfoFactory items,
    IPlayerPaymentService payments, SignalBus signals)
{
    /// <summary>The share of a level that is enough for it, or fractions that add up to one would end a hair below.</summary>
    private const float Enough = .999f;

    /// <summary>All that it could grow on: what nobody wears.</summary>
    public IEnumerable<GachaItemInfo> MaterialsFor(GachaItemInfo item) =>
        item.CanEnhance ? inventory.AllGachaItems.Where(other => other != item && !other.IsEquipped) : [];

    /// <summary>How far it would come with these.</summary>
    public FeedingResult Preview(GachaItemInfo item, IEnumerable<GachaItemInfo> materials) =>
        Grow(item, materials.Sum(material => values.DisassembleItemValue(material, item.Quality)));

    /// <summary>Leaves out those without which it would still reach its last level: they would be gone for nothing.</summary>
    public IEnumerable<GachaItemInfo> Needed(GachaItemInfo item, IEnumerable<GachaItemInfo> materials)
    {
        var gain = 0f;
        foreach (var material in materials.TakeWhile(_ => Grow(item, gain).Level < item.MaxLevel))
        {
            gain += values.DisassembleItemValue(material, item.Quality);
            yield return material;
        }
    }

    public CurrencyModel PriceOf(IEnumerable<GachaItemInfo> materials) =>
        new("currency.soft", CurrencyType.SoftMoney, (uint)materials.Sum(material => values.DisassembleItemSoftPrice(material)));

    /// <returns>What has taken the item's place, or the item itself if it is still of its level. None if the player could not pay.</returns>
    public GachaItemInfo? Feed(GachaItemInfo item, IReadOnlyCollection<GachaItemInfo> materials)
    {
        var price = PriceOf(materials);
        if (materials.Count == 0 || !payments.IsCurrencyEnough(price)) return null;
        var result = Preview(item, materials);
        var grown = result.Level == item.Level ? item : items.Create(equipment.GetModel(item.Id, item.Rank, result.Level)!);
        (grown.BaseLevel, grown.CurrentUpgradeValue, grown.TargetUpgradeValue) = (item.BaseLevel, result.Experience, result.Needed);
        if (grown != item) inventory.ReplaceItems(item, grown);
        foreach (var material in materials) inventory.RemoveGachaItem(material);
        payments.Pay(price);   // at last, since it saves at once, and with it all of the above
        signals.Fire(new EnhanceItemSignal(grown, grown));
        return grown;
    }

    private FeedingResult Grow(GachaItemInfo item, float gain)
    {
        var (level, experience, needed) = (item.Level, item.CurrentUpgradeValue + gain, values.TargetUpgradeItemValue(item.Level));
        while (level < item.MaxLevel && experience >= Enough * needed)
            (level, experience, needed) = (level + 1, MathF.Max(0, experience - needed), values.TargetUpgradeItemValue(level + 1));
        return new(level, level < item.MaxLevel ? experience : needed, needed);
    }
}
