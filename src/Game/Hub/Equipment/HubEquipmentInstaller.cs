/*
 * Binds what the hub uses to enhance, feed, equip and take apart equipment; feeding and equipping
 * are bound as plain classes, so they are asked for by class.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Inventory;

[InstalledIn(GameScenes.Hub)]
internal sealed class HubEquipmentInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IGachaEnhanceResourcesProvider, GachaEnhanceResourcesProvider>();
        services.Bind<IEnhanceService, EnhanceService>();
        services.Bind<ItemFeedingService>();
        services.Bind<EquipController>();
        services.Bind<IBreakdownConfirmPopupPresenter, BreakdownConfirmPopupPresenter>();
    }
}
