/*
 * Registers the progress services of the level scene; the floor and run progress is created
 * eagerly, without waiting for someone to ask for it.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Progress;

[InstalledIn(GameScenes.Level)]
internal sealed class LevelProgressInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.BindInterfaces<LevelProgressProvider>(eager: true);
        services.Bind<IRoomProgressProvider, RoomProgressProvider>();
    }
}
