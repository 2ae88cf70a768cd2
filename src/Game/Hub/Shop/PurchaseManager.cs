/*
 * Leads a purchase for money from the store to the reward. InitiatePurchase lets one through at a
 * time and waits for the store's callback. Apply then finds the item by its product id and
 * presents its loot. Only if that worked is the purchase confirmed to the store and the caller
 * told.
 */
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Shop;

/// <summary>Buys packs of the shop for money.</summary>
internal interface IPurchaseManager
{
    /// <summary>Whether there is a store.</summary>
    bool IsInitialized { get; }

    /// <summary>One at a time. Without a store the player is told.</summary>
    /// <param name="buyCallback">Called once the player has what he paid for.</param>
    void InitiatePurchase(string productId, Action? buyCallback = null);
}

internal sealed class PurchaseManager(
    IStoreController store, IHubEntitiesProvider entities, IRewardPopupPresenter rewards, IBasePopupsPresenter messages, ISaveManager saves,
    HubAnalyticsLogger records, IExceptionHandler exceptions, GameLoop loop, CancellationToken sceneLife) : IPurchaseManager
{
    private bool _isBuying;

    public bool IsInitialized => store.IsConnected;

    public void InitiatePurchase(string productId, Action? buyCallback = null)
    {
        if (!IsInitialized) messages.ShowError("ui.shop.notSold");
        if (!IsInitialized || _isBuying) return;
        _isBuying = true;
        store.Purchase(productId, transactionId =>
        {
            // Cleared before the outcome is looked at, so that a refused or unknown purchase does
            // not block the next one.
            _isBuying = false;
            // No transaction id means nothing was paid. A product the shop does not know stays
            // unconfirmed, so the store can offer it again.
            if (transactionId is null || !Apply(productId, transactionId)) return;
            loop.Forget(ConfirmOnceKept(productId));
            buyCallback?.Invoke();
        });
    }

    /// <returns>Whether the player has got it.</returns>
    private bool Apply(string productId, string transactionId)
    {
        var item = entities.GetHubGameEntities().HubShops.FirstOrDefault(item => item.CostType is ICostMoney money && money.Id == productId);
        if (item is null)
        {
            exceptions.Handle(new InvalidOperationException($"The store has sold {productId}, which the shop does not know."));
            return false;
        }
        rewards.Present(item.LootId!);
        records.ShopPurchaseReal(transactionId, (ICostMoney)item.CostType);
        return true;
    }

    /// <summary>
    /// Looks once a frame whether a save is still running and confirms when none is. If none runs
    /// at the start, it confirms at once, before buyCallback.
    /// </summary>
    private async Task ConfirmOnceKept(string productId)
    {
        while (saves.IsCurrentlySaving) await loop.NextFrame(sceneLife);
        store.Confirm(productId);
    }
}
