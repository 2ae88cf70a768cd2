using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Reminders;

[InstalledIn(GameScenes.Hub)]
internal sealed class RemindersInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IMobileNotificationAdapter, LocalNotificationAdapter>();
        services.Bind<PushNotificationsPlanner>();
        services.BindAll<IPushNotificationService>(typeof(RemindersInstaller).Assembly, eager: true);
        services.Bind<PushNotificationTapHandler>(eager: true);
    }
}
