/*
 * Makes the effect spawning service available in the hub and in levels alike.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Vfx;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class VfxInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<ISpawnVfxService, SpawnVfxService>();
}
