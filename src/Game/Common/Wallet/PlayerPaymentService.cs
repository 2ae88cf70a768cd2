using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;

namespace Brevane.Tarnwick.Wallet;

internal interface IPlayerPaymentService
{
    bool IsCurrencyEnough(ICurrencyModel price);

    /// <param name="consumableItemInfo">The price: so much of a consumable.</param>
    (bool IsEnough, int Owned) IsCurrencyEnough(ConsumableItemInfo consumableItemInfo);

    /// <summary>Takes the price, all of it or nothing.</summary>
    /// <returns>Whether the player could pay.</returns>
    bool Pay(ICurrencyModel price);
}

internal sealed class PlayerPaymentService(IReadOnlyList<ICurrencyInfoProvider> wallets, IUserInventory inventory) : IPlayerPaymentService
{
    public bool IsCurrencyEnough(ICurrencyModel price) => WalletFor(price)?.Quantity >= price.Quantity;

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
