using Brevane.Engine.Signals;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Loot;

public interface IPlayerLootTakeService
{
    /// <summary>Gives the player every line that is a currency.</summary>
    void TakeLoot(IEnumerable<IRewardLootInfo> rewards, float multiplier = 1);
}

internal sealed class PlayerLootTakeService(IReadOnlyList<ICurrencyInfoProvider> wallets, SignalBus signals) : IPlayerLootTakeService
{
    public void TakeLoot(IEnumerable<IRewardLootInfo> rewards, float multiplier = 1)
    {
        foreach (var reward in rewards)
        {
            if (reward.LootRewardModel is not ICurrencyModel currency) continue;
            if (wallets.FirstOrDefault(wallet => wallet.CurrencyType == currency.CurrencyType) is not { } wallet) continue;
            var amount = (uint)(reward.Quantity * multiplier);
            wallet.Quantity = Sum(wallet.Quantity, amount);
            wallet.TotalQuantity = Sum(wallet.TotalQuantity, amount);
            signals.Fire(new TakeCurrencySignal());
        }
    }

    private static uint Sum(uint one, uint other) => one > uint.MaxValue - other ? uint.MaxValue : one + other;
}
