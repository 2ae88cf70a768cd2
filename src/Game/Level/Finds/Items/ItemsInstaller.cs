using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Items;

[InstalledIn(GameScenes.Level)]
internal sealed class ItemsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IItemUsingCooldownService, ItemUsingCooldownService>();
        services.Bind<IItemUsePredicatesService, ItemUsePredicatesService>();
        services.Bind<ItemChangeQuestion>();
        services.Bind<IItemUseService, ItemUseService>();
    }
}
