/*
 * Registers what the hub needs to mark the community page and to ask for a rating.
 */
using Brevane.Tarnwick.Experiments;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Community;

[InstalledIn(GameScenes.Hub)]
internal sealed class CommunityPopupInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ICommunityNotificationService, CommunityNotificationService>();
        services.Bind<RemoteConfigInitializer>();
        services.Bind<ITimeToRateUsAbTestService, TimeToRateUsAbTestService>();
        // Eager, because its constructor makes the subscription on which all its work depends.
        services.Bind<ShowRateUsPopupObserver>(eager: true);
    }
}
