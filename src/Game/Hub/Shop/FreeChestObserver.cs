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
    private const string FreeChestKey = "ui.hero.shop.panel.chest.CommonChest.free";

    public bool FreeChestExist => entities.GetHubGameEntities().HubShops.Any(CheckFreeState);

    public bool CheckFreeState(IHubShop item) => IsMeant(item) && actions.GetActionCount(FreeChestKey) == 0;

    public void OnBuyFreeChest(IHubShop item)
    {
        if (IsMeant(item)) actions.IncrementActionCount(FreeChestKey);
    }

    private static bool IsMeant(IHubShop item) => item.Id + ".free" == FreeChestKey;
}

/// <summary>Marks the way to the shop while a present waits there.</summary>
internal sealed class HubShopNotificationService(IFreeChestObserver free, INotificationsContainer pins) : INotificationsUpdater
{
    public void DrawHubNotification() => pins.SetShopNotificationVisible(free.FreeChestExist);
}
