/*
 * Binds the run's analytics: RunState supplies the values, and the logger is made eagerly because
 * its constructor subscribes to the signals.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Analytics;

[InstalledIn(GameScenes.Level)]
internal sealed class FloorAnalyticsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<RunState>();
        services.Bind<FloorAnalyticsLogger>(eager: true);
    }
}
