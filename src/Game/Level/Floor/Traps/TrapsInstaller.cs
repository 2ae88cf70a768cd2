/*
 * Binds the service that digs a room's pits, for use in the level scene.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Traps;

[InstalledIn(GameScenes.Level)]
internal sealed class TrapsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<TrapsSpawnService>();
}
