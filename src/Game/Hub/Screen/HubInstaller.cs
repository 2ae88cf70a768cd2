using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Hub;

[InstalledIn(FeatureInstallers.Game)]
internal sealed class StartGameInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.BindInterfaces<StartGameObserver>(eager: true);
}

[InstalledIn(GameScenes.Hub)]
internal sealed class HubInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IHubSpawnSystem, HubSpawnSystem>();
        services.Bind<HubOpening>();
        services.Bind<ActRewards>();
    }
}
