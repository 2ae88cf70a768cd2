/*
 * Binds the hub's shop, from prices and purchases to the chest seller and the page guard.
 * IStoreController is bound to TestStore, so whether anything can be bought for money depends on
 * StoreSettings.HasTestStore.
 */
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Shop;

[InstalledIn(GameScenes.Hub)]
internal sealed class ShopInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IHubShopProvider, HubShopProvider>();
        services.Bind<IFreeChestObserver, FreeChestObserver>();
        services.Bind<IHubShopBuyService, HubShopBuyService>();
        services.Bind<IConfirmBuyPopupPresenter, ConfirmBuyPopupPresenter>();
        services.Bind<INpcAction, ChestSellerNpcAction>();
        services.Bind<IStoreController, TestStore>();
        services.Bind<IPurchaseManager, PurchaseManager>();
        services.Bind<IPageGuard, CrystalsShelfGuard>();
    }
}
