/*
 * Binds MiniMapController eagerly in the level scene, since its constructor subscribes to the
 * signals.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.MiniMaps;

[InstalledIn(GameScenes.Level)]
internal sealed class MiniMapsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<MiniMapController>(eager: true);
}
