/*
 * Keeps track of the one free chest by means of an action counter. The chest is free while the
 * count under its key is zero, and OnBuyFreeChest raises that count. The shop page and the pin on
 * the way to the shop both read this state.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Shop;

/// <summary>The first chest is a present, once in a game.</summary>
internal interface IFreeChestObserver
{
    bool FreeChestExist { get; }

    bool CheckFreeState(IHubShop item);

    void OnBuyFreeChest(IHubShop item);
}

internal sealed class FreeChestObserver(IHubEntitiesProvider entities, IActionsCounterProvider actions) : IFreeChestObserver
{
    private const string FreeChest = "ui.hero.shop.panel.chest.CommonChest";

    public bool FreeChestExist => entities.GetHubGameEntities().HubShops.Any(CheckFreeState);

    public bool CheckFreeState(IHubShop item) => item.Id == FreeChest && actions.GetActionCount(KeyOf(item)) == 0;

    public void OnBuyFreeChest(IHubShop item)
    {
        // Other items are passed over, so their counters stay untouched.
        if (item.Id == FreeChest) actions.IncrementActionCount(KeyOf(item));
    }

    private static string KeyOf(IHubShop item) => item.Id + ".free";
}

/// <summary>Marks the way to the shop while a present waits there.</summary>
internal sealed class HubShopNotificationService(IFreeChestObserver free, INotificationsContainer pins) : INotificationsUpdater
{
    /// <summary>
    /// Sets the pin either way, so the next call after the chest is taken hides it.
    /// </summary>
    public void DrawHubNotification() => pins.SetShopNotificationVisible(free.FreeChestExist);
}
