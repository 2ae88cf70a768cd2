/*
 * Registers, for the hub scene, the services that fill chests from pools, open them for the
 * player, give them their pictures and draw the popup that waits for a tap.
 */
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Chests;

[InstalledIn(GameScenes.Hub)]
internal sealed class ChestsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ILootboxPoolProvider, LootboxPoolProvider>();
        services.Bind<ILootboxLootProvider, LootboxLootProvider>();
        services.Bind<IOpenChestPopupPresenter, OpenChestPopupPresenter>();
        services.Bind<OpenTimeChestPopupPresenter>();
        services.Bind<TimeLootBoxSpawner>();
        services.Bind<IPopupRender, TimeChestOpenPopupRenderer>();
    }
}
