/*
 * Carries a purchase in the hub's shop from the tap to the goods. HubShopBuy splits by the kind of
 * cost: money goes to the store, while a price in game currency is checked, confirmed in a popup
 * and only then paid in HubShopBuyExecute. Gold is then handed out through the reward popup and
 * chests through OpenChests, which the free chest uses as well.
 */
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Chests;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Shop;

/// <summary>Sells what the shop offers. Price and goods change hands within one save.</summary>
internal interface IHubShopBuyService
{
    /// <summary>
    /// Zero for what is sold for money, and for gold that its table lacks.
    /// </summary>
    uint PriceOf(IHubShop item);

    bool CanPay(IHubShop item);

    /// <summary>Asks before anything is paid.</summary>
    /// <param name="onBought">Called once the player has it.</param>
    void HubShopBuy(IHubShop item, Action onBought);

    void HubShopBuyFree(IHubShop item);
}

internal sealed class HubShopBuyService(
    IHubShopProvider gold, IFreeChestObserver free, IPlayerPaymentService payment, IOpenChestPopupPresenter chests, IRewardPopupPresenter rewards,
    IBasePopupsPresenter messages, IConfirmBuyPopupPresenter question, IPurchaseManager store, InterfaceSounds sounds,
    HubAnalyticsLogger records, SignalBus signals)
    : IHubShopBuyService
{
    private const int ChestsInPack = 10;

    public uint PriceOf(IHubShop item) => Priced(item)?.Quantity ?? 0;

    public bool CanPay(IHubShop item) => Priced(item) is { } price && payment.IsCurrencyEnough(price);

    public void HubShopBuy(IHubShop item, Action onBought)
    {
        records.ShopSlotTap();
        // A price of zero ends the purchase before the purse is asked, so gold without a table
        // entry cannot be had for nothing.
        if (item.CostType is ICostMoney money) store.InitiatePurchase(money.Id, onBought);
        else if (Priced(item) is not { Quantity: > 0 } price) return;
        else if (!payment.IsCurrencyEnough(price)) messages.ShowErrorMissing($"{price.CurrencyType}", payment.MissingFor(price));
        else question.Present(item, price, () => HubShopBuyExecute(item, price, onBought));
    }

    public void HubShopBuyFree(IHubShop item)
    {
        records.ShopSlotTap();
        if (!free.CheckFreeState(item)) return;
        // Counted before the chest opens, so that another tap finds the present taken.
        free.OnBuyFreeChest(item);
        OpenChests(item, CurrencyType.SoftMoney, price: 0, quantity: 1);
    }

    private void HubShopBuyExecute(IHubShop item, ICurrencyModel price, Action onBought)
    {
        // The purse is charged only now, after the question, so a failed payment gives nothing and
        // leaves onBought uncalled.
        if (!payment.Pay(price)) return;
        sounds.Play("CoinsSpend");
        // The table entry exists here, as a missing one would have made the price 0 and stopped
        // HubShopBuy.
        if (item.IdForBalanceTable is { } id) rewards.Present(gold.GetHubShopItem(id)!.GetLootModel());
        else OpenChests(item, price.CurrencyType, price.Quantity, item.LootId!.Contains("pack", StringComparison.OrdinalIgnoreCase) ? ChestsInPack : 1);
        onBought();
    }

    private void OpenChests(IHubShop item, CurrencyType paidWith, uint price, int quantity)
    {
        // The free chest passes SoftMoney with price 0 and so counts as Common; any other currency
        // gives Epic.
        var kind = paidWith == CurrencyType.SoftMoney ? TimeLootBoxType.Common : TimeLootBoxType.Epic;
        chests.PresentOpenChestPopup(new() { Id = item.Id, TimeLootBoxType = kind, LootId = item.LootId }, kind.Pool(), quantity);
        records.ShopPurchase(item.Id, quantity, paidWith, price);
        signals.Fire(new OpenShopChestSignal());
    }

    /// <summary>Gold has its prices in a table of its own.</summary>
    private ICurrencyModel? Priced(IHubShop item)
    {
        if (item.CostType is not ISimpleCost { CurrencyModel: var price }) return null;
        // Overwrites the amount in the item's currency model: an entry with 80 Crystals makes
        // Quantity 80.
        if (item.IdForBalanceTable is { } id) price.Quantity = gold.GetHubShopItem(id)?.Crystals ?? 0;
        return price;
    }
}
