/*
 * Binds the services that find, draw, build and hand out loot in the hub and level scenes;
 * HeroExperience has no interface and is asked for by its class.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Loot;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class LootInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<HeroExperience>();
        services.Bind<ILootProvider, LootProvider>();
        services.Bind<ILootService, LootService>();
        services.Bind<ILootModelFactory, LootModelFactory>();
        services.Bind<IPlayerLootTakeService, PlayerLootTakeService>();
    }
}
