using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.LevelItems;

[InstalledIn(GameScenes.Level)]
internal sealed class LevelItemsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<ILevelLootSpawnService, LevelLootSpawnService>();
}
