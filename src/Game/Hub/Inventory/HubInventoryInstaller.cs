using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Inventory;

/// <summary>The inventory itself is bound with all owners of records.</summary>
[InstalledIn(GameScenes.Hub)]
internal sealed class HubInventoryInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IItemTypeProvider, ItemTypeProvider>();
        services.Bind<CharacteristicDescriptionService>();
    }
}
