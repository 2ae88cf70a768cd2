using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Notifications;

/// <summary>Marks one of the hub's buttons, or takes the mark away. To write it is enough: it is found by itself.</summary>
internal interface INotificationsUpdater
{
    void DrawHubNotification();
}

/// <summary>Lets all marks be drawn anew whenever the player comes to the hub, from a run or from a page.</summary>
internal sealed class HubNotificationsUpdater(IReadOnlyList<INotificationsUpdater> updaters, SignalBus signals) : IDisposable
{
    private readonly IDisposable[] _subscriptions =
        [signals.SubscribeRx<HubStartSignal>(() => DrawAll(updaters)), signals.SubscribeRx<HubPopupClosedSignal>(() => DrawAll(updaters))];

    public void Dispose()
    {
        foreach (var subscription in _subscriptions) subscription.Dispose();
    }

    private static void DrawAll(IReadOnlyList<INotificationsUpdater> updaters)
    {
        foreach (var updater in updaters) updater.DrawHubNotification();
    }
}
