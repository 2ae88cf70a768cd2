using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.ItemShops;

internal interface IItemShopService
{
    /// <summary>Pays for an offer and puts it into the hero's slot.</summary>
    /// <returns>Whether the player could pay.</returns>
    bool Buy(IShopItemModel offer);
}

internal sealed class ItemShopService(
    IPlayerPaymentService payments, IPlayerActiveItemProvider items, ILevelParametersSaveProvider run, ISoundEffectPlayer sounds,
    FloorAnalyticsLogger records, SignalBus signals)
    : IItemShopService
{
    public bool Buy(IShopItemModel offer)
    {
        if (!payments.Pay(offer.Price)) return false;
        sounds.PlayEvent("BuyLevelItem");
        items.ChangeActiveItem(ItemInfo.Of(offer.SaleItem, offer.Quantity));
        run.IsAlreadyGetShopItem = true;
        records.ItemBuy(offer);
        signals.Fire(UpdateSaveSignal.Defer);
        return true;
    }
}
