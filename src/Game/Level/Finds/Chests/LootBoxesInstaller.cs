using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.LootBoxes;

[InstalledIn(GameScenes.Level)]
internal sealed class LootBoxesInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ILootBoxSpawnService, LootBoxSpawnService>();
        services.Bind<ITimeLootBoxProvider, TimeLootBoxProvider>();
        services.Bind<FloorChests>();
    }
}
