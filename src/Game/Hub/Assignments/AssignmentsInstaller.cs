using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Hub;

[InstalledIn(GameScenes.Hub)]
internal sealed class AssignmentsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<IDungeonMissionsService, DungeonMissionsService>(eager: true);
}
