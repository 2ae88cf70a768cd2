using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Wallet;

internal interface IPlayerPaymentService
{
    bool IsCurrencyEnough(ICurrencyModel price);

    /// <summary>Takes the price, all of it or nothing.</summary>
    /// <returns>Whether the player could pay.</returns>
    bool Pay(ICurrencyModel price);
}

internal sealed class PlayerPaymentService(IReadOnlyList<ICurrencyInfoProvider> wallets) : IPlayerPaymentService
{
    public bool IsCurrencyEnough(ICurrencyModel price) => WalletFor(price)?.Quantity >= price.Quantity;

    public bool Pay(ICurrencyModel price)
    {
        if (!IsCurrencyEnough(price)) return false;
        WalletFor(price)!.Quantity -= price.Quantity;
        return true;
    }

    private ICurrencyInfoProvider? WalletFor(ICurrencyModel price) => wallets.FirstOrDefault(wallet => wallet.CurrencyType == price.CurrencyType);
}
