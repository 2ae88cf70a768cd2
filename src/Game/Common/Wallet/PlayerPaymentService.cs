using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;

namespace Brevane.Tarnwick.Wallet;

internal interface IPlayerPaymentService
{
    bool IsCurrencyEnough(ICurrencyModel price);

    /// <summary>How much the player is short of.</summary>
    long MissingFor(ICurrencyModel price);

    /// <param name="consumableItemInfo">The price: so much of a consumable.</param>
    (bool IsEnough, int Owned) IsCurrencyEnough(ConsumableItemInfo consumableItemInfo);

    /// <summary>Takes the price, all of it or nothing.</summary>
    /// <returns>Whether the player could pay.</returns>
    bool Pay(ICurrencyModel price);
}

internal sealed class PlayerPaymentService(IReadOnlyList<ICurrencyInfoProvider> wallets, IUserInventory inventory) : IPlayerPaymentService
{
    public bool IsCurrencyEnough(ICurrencyModel price) => WalletFor(price)?.Quantity >= price.Quantity;

    public long MissingFor(ICurrencyModel price) => Math.Max(0, price.Quantity - (long)(WalletFor(price)?.Quantity ?? 0));

    public (bool IsEnough, int Owned) IsCurrencyEnough(ConsumableItemInfo consumableItemInfo)
    {
        var owned = inventory.QuantityOf(consumableItemInfo.Id);
        return (owned >= consumableItemInfo.Quantity, owned);
    }

    public bool Pay(ICurrencyModel price)
    {
        if (!IsCurrencyEnough(price)) return false;
        WalletFor(price)!.Quantity -= price.Quantity;
        return true;
    }

    private ICurrencyInfoProvider? WalletFor(ICurrencyModel price) => wallets.FirstOrDefault(wallet => wallet.CurrencyType == price.CurrencyType);
}
