/*
 * Binds the equipment services for the hub and the level. The one that values used-up items needs
 * IGameParametersProvider for its prices and growth, which DataProviderInstaller binds for the
 * same two scenes, so the two lists of scenes must stay in step.
 */
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Inventory;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class EquipmentInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IGachaItemModelsProvider, GachaItemModelsProvider>();
        services.Bind<IHeroEquipService, HeroEquipService>();
        services.Bind<IGachaItemInfoFactory, GachaItemInfoFactory>();
        services.Bind<IGachaItemDisassembleValueProvider, GachaItemDisassembleValueProvider>();
        services.Bind<IGachaItemCharacteristicsProvider, GachaItemCharacteristicsProvider>();
    }
}
