using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Analytics;

[InstalledIn(GameScenes.Hub)]
internal sealed class HubAnalyticsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<HubAnalyticsLogger>();
        services.Bind<HubEventsObserver>(eager: true);
    }
}
