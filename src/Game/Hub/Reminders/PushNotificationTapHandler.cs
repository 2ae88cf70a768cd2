using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Reminders;

/// <summary>Tells which reminder has led the player into the game.</summary>
internal sealed class PushNotificationTapHandler(
    IMobileNotificationAdapter adapter, IPushNotificationsProvider planned, AnalyticsLogger records, SignalBus signals) : IDisposable
{
    private readonly IDisposable _subscription = signals.SubscribeRx<HubStartSignal>(start =>
    {
        if (start.IsGameLaunch && adapter.GetLastNotificationId() is { } id && planned.GetInfo(id) is { } info) records.PushTap(info.DescriptionId!);
    });

    public void Dispose() => _subscription.Dispose();
}
