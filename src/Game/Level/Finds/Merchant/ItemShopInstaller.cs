using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.ItemShops;

[InstalledIn(GameScenes.Level)]
internal sealed class ItemShopInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<IItemShopService, ItemShopService>();
}
