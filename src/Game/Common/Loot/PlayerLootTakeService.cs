using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Loot;

internal interface IPlayerLootTakeService
{
    /// <summary>Gives the player all lines of a reward.</summary>
    void TakeLoot(IEnumerable<IRewardLootInfo> rewards, float multiplier = 1);
}

internal sealed class PlayerLootTakeService(
    IReadOnlyList<ICurrencyInfoProvider> wallets, PlayerGachaInventorySave bag, SignalBus signals, ITutorialSystem tutorials)
    : IPlayerLootTakeService
{
    public void TakeLoot(IEnumerable<IRewardLootInfo> rewards, float multiplier = 1)
    {
        foreach (var reward in rewards)
        {
            var quantity = (uint)(reward.Quantity * multiplier);
            if (reward.LootRewardModel is ICurrencyModel currency) TakeCurrency(currency, quantity);
            else if (reward.LootRewardModel is IConsumableRewardModel consumable) TakeConsumable(consumable, (int)quantity);
        }
        tutorials.SimpleTriggerListener(new SimpleTriggerParameters("TakeLoot"));
    }

    private void TakeCurrency(ICurrencyModel currency, uint quantity)
    {
        if (wallets.FirstOrDefault(wallet => wallet.CurrencyType == currency.CurrencyType) is not { } wallet) return;
        wallet.Quantity = Sum(wallet.Quantity, quantity);
        wallet.TotalQuantity = Sum(wallet.TotalQuantity, quantity);
        signals.Fire(new TakeCurrencySignal());
    }

    private void TakeConsumable(IConsumableRewardModel consumable, int quantity)
    {
        var model = consumable.ConsumableItemModel;
        var stack = bag.ConsumableItems.Find(item => item.Id == model.Id);
        if (stack is null) bag.ConsumableItems.Add(stack = new() { Id = model.Id, Level = 1, Rank = model.Rank, IsNewItem = true });
        stack.Quantity += quantity;
    }

    /// <summary>Whoever has as much as there can be keeps it.</summary>
    private static uint Sum(uint one, uint other) => (uint)Math.Min(uint.MaxValue, (ulong)one + other);
}
