using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Rooms;

[InstalledIn(GameScenes.Level)]
internal sealed class RoomsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ExitGateFillService>();
        services.BindInterfaces<EnterInRoomSystem>();
        services.BindInterfaces<LevelProgressSystem>();
        services.BindInterfaces<ExitGateCollisionSystem>();
        services.BindInterfaces<CompleteBattleLevelSystem>();
    }
}
