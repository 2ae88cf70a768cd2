using Brevane.Engine.Composition;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Installers;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Progress;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class ProgressInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<IDungeonMissionFactory, DungeonMissionFactory>();
}

[InstalledIn(GameScenes.Level)]
internal sealed class LevelProgressInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.BindInterfaces<LevelProgressProvider>(eager: true);
        services.Bind<IRoomProgressProvider, RoomProgressProvider>();
    }
}
