/*
 * Binds the providers and the factory for gacha items in the hub and level scenes. Whoever asks
 * there for one of these interfaces, as the loot services do, gets the class named beside it.
 */
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Inventory;

/// <summary>The inventory itself is bound with all owners of records.</summary>
[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class InventoryInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IGachaItemModelsProvider, GachaItemModelsProvider>();
        services.Bind<IGachaItemInfoFactory, GachaItemInfoFactory>();
        services.Bind<IGachaItemDisassembleValueProvider, GachaItemDisassembleValueProvider>();
        services.Bind<IGachaItemCharacteristicsProvider, GachaItemCharacteristicsProvider>();
    }
}
