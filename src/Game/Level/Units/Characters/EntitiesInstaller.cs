/*
 * Binds the services that give entities their archetypes and setup values. Hub and level both get
 * them, so entities can be set up in either scene.
 */
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Entities;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class EntitiesInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IArchetypeProvider, ArchetypeProvider>();
        services.Bind<ISetupActionsProvider, SetupActionsProvider>();
        services.Bind<IEntitySetupManager, EntitySetupManager>();
        services.Bind<ISetupActionsConverter, SetupActionsConverter>();
    }
}
