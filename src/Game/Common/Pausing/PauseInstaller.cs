/*
 * Registers the pause service and SlowMotion, which depends on it, for both hub and level.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Pausing;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class PauseInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IPauseService, PauseService>(eager: true);
        services.Bind<SlowMotion>();
    }
}
