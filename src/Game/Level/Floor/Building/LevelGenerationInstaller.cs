using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.LevelGeneration;

[InstalledIn(GameScenes.Level)]
internal sealed class LevelGenerationInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ILevelGridsContainer, LevelGridsContainer>();
        services.Bind<IGridHelperService, GridHelperService>();
        services.Bind<IPathfinder, Pathfinder>();
        services.Bind<RoomTemplates>();
        services.Bind<FloorPlanner>();
        services.Bind<KeptFloor>();
        services.Bind<FloorBuilder>();
        services.BindInterfacesAndSelf<FloorSpawnContainer>();
        services.Bind<LevelGround>(scene => scene.Resolve<Scene>().Get<LevelGround>());
        services.Bind<ILevelContainer>(scene => scene.Resolve<Scene>().Get<LevelContainer>());
    }
}
