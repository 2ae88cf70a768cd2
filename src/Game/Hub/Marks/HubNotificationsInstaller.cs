/*
 * Registers what draws the marks on the hub's buttons: the container taken from the scene, the
 * updaters found by their interface, and the class that runs them.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Notifications;

[InstalledIn(GameScenes.Hub)]
internal sealed class HubNotificationsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<INotificationsContainer>(scene => scene.Resolve<Scene>().Get<NotificationsContainer>());
        services.BindAll<INotificationsUpdater>(typeof(INotificationsUpdater).Assembly, allInterfaces: true);
        // Its subscriptions are made during construction, so it has to exist before the first
        // signal comes.
        services.Bind<HubNotificationsUpdater>(eager: true);
    }
}
