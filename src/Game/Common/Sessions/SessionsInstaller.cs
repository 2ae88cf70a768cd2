/*
 * Starts the session services with their scenes: the timer and its observer in hub and level, the
 * version check in the hub alone. They are eager, so they run without another service asking for
 * them.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Sessions;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class SessionsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.BindInterfaces<UserSessionsUpdateObserver>(eager: true);
        services.BindInterfaces<TimerSlowUpdateService>(eager: true);
    }
}

[InstalledIn(GameScenes.Hub)]
internal sealed class VersionInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.BindInterfaces<VersionUpdateDetectorService>(eager: true);
}
