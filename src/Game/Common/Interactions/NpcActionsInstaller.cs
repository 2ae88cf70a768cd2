/*
 * Binds the service that runs the fitting NPC actions, in the hub and in levels.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Interactions;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class NpcActionsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<INpcActionService, NpcActionService>();
}
