using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Props;

[InstalledIn(GameScenes.Level)]
internal sealed class PropsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<PropsPrefabsProvider>();
        services.Bind<PropsSpawnService>();
        services.Bind<CorridorWalls>();
        services.Bind<IWallPropsSpawnService, WallPropsSpawnService>();
    }
}
