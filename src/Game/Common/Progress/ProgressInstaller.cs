/*
 * Binds the services for dungeon missions, their info, their loot and the act's parties in the hub
 * and the level; the providers marked ISaveProvider are bound without it.
 */
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Progress;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class ProgressInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IDungeonMissionFactory, DungeonMissionFactory>();
        services.Bind<IDungeonMissionInfoProvider, DungeonMissionInfoProvider>();
        services.Bind<IActPartySaveProvider, ActPartySaveProvider>();
        services.Bind<IDungeonMissionLootService, DungeonMissionLootService>();
    }
}
