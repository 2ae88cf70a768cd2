/*
 * Hands a finished reward over to the inventory and the wallets. TakeLoot stores ready items and
 * stacks as they are, while lines go through Take, which picks the receiver by the kind of model
 * and makes the item first where one is needed. Currencies go on to TakeCurrency, which also fires
 * a signal. Source and multiplier touch only lines, and just currencies and consumables among
 * those are written to the records.
 */
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Loot;

internal interface IPlayerLootTakeService
{
    /// <summary>Gives the player a whole reward. Heroes, modes and chests among it are for others to give. Whoever calls asks for the save.</summary>
    /// <param name="source">Where it comes from.</param>
    /// <param name="multiplier">Of currencies and consumables. Equipment comes once.</param>
    void TakeLoot(IReadOnlyCollection<IRewardLootInfo> rewardLootInfos, string source = LootSources.Other, float multiplier = 1);
}

/// <summary>Where rewards come from, as the records of what players earn name it.</summary>
internal static class LootSources
{
    public const string Other = "Other", Chest = "Chest", Lootbox = "Lootbox", Marathon = "Marathon", DailyBonus = "DailyBonus",
        DailyQuest = "DailyQuest", ProgressQuest = "ProgressQuest";
}

internal sealed class PlayerLootTakeService(
    IReadOnlyList<ICurrencyInfoProvider> wallets, IUserInventory inventory, IGachaItemInfoFactory items, ITutorialSystem tutorials,
    AnalyticsLogger records, IExceptionHandler exceptions, SignalBus signals) : IPlayerLootTakeService
{
    public void TakeLoot(IReadOnlyCollection<IRewardLootInfo> rewardLootInfos, string source = LootSources.Other, float multiplier = 1)
    {
        // The multiplier is widened to double before the product, as a float holds whole numbers
        // exactly only up to 16,777,216.
        foreach (var reward in rewardLootInfos)
            if (reward is GachaItemInfo item) inventory.AddGachaItem(item);
            else if (reward is ConsumableItemInfo stack) inventory.AddConsumable(stack);
            else if (reward is IRewardModelLootInfo line) Take(line.LootRewardModel, line.Quantity * (double)multiplier, source);
        // Comes after the loop, so that the tutorial finds the whole reward in place. It is told
        // once a call, even for an empty reward.
        tutorials.Happened("TakeLoot");
    }

    /// <summary>
    /// The casts below cut off the fraction: 5 at a multiplier of 1.5 is 7.5 and pays 7.
    /// </summary>
    private void Take(ILootRewardModel reward, double quantity, string source)
    {
        switch (reward)
        {
            case ICurrencyModel currency:
                TakeCurrency(currency.CurrencyType, (uint)quantity, source);
                break;
            case IConsumableRewardModel consumable:
                inventory.AddConsumable(items.Create(consumable.ConsumableItemModel, (int)quantity));
                records.CurrencyAccrual(consumable.ConsumableItemModel.Type.ToString(), (int)quantity, source);
                break;
            case IEquipmentBalanceModel equipment:
                inventory.AddGachaItem(items.Create(equipment));
                break;
            case IGachaRewardModel { EquipmentBalanceModel: { } equipment }:
                inventory.AddGachaItem(items.Create(equipment));
                break;
            // Kinds that others give pass in silence. What is left is reported, and so is a gacha
            // reward without its equipment row, unless it is of one of the kinds listed here.
            case not (IItemModel or IHeroRewardModel or IModeRewardModel or ILootboxRewardModel):
                exceptions.Handle(new NotSupportedException($"Nobody can give the reward {reward.Id}."), suppress: true);
                break;
        }
    }

    private void TakeCurrency(CurrencyType type, uint quantity, string source)
    {
        // A currency without a wallet is passed over whole, with neither signal nor record.
        if (wallets.FirstOrDefault(wallet => wallet.CurrencyType == type) is not { } wallet) return;
        // Both sums are written before the signal, so whoever hears it reads the new amounts. Near
        // the top they stop instead of wrapping round: 4,294,967,290 and 10 give 4,294,967,295.
        wallet.Quantity = Sum(wallet.Quantity, quantity);
        wallet.TotalQuantity = Sum(wallet.TotalQuantity, quantity);
        signals.Fire(new TakeCurrencySignal());
        records.CurrencyAccrual(type.ToString(), (int)quantity, source);
    }

    /// <summary>Whoever has as much as there can be keeps it.</summary>
    private static uint Sum(uint one, uint other) => (uint)Math.Min(uint.MaxValue, (ulong)one + other);
}
