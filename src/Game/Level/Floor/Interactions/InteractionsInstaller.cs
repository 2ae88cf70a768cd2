/*
 * Binds what interactions need in the level scene: the holder of the current area, the residents
 * and the NPC spawner.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Interactions;

[InstalledIn(GameScenes.Level)]
internal sealed class InteractionsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ICurrentInteractiveObjectContainer, CurrentInteractiveObjectContainer>();
        services.Bind<Residents>();
        services.Bind<NpcSpawnService>();
    }
}
