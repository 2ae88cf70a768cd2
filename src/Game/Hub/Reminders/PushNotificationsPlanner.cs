using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Reminders;

/// <summary>Plans reminders for the days to come, and takes back those that have become pointless.</summary>
internal sealed class PushNotificationsPlanner : IDisposable
{
    private readonly IMobileNotificationAdapter _adapter;
    private readonly IPushNotificationsProvider _planned;
    private readonly IHubEntitiesProvider _content;
    private readonly TimeProvider _clock;
    private readonly Random _chance;
    private readonly SignalBus _signals;
    private readonly IDisposable _subscription;

    public PushNotificationsPlanner(
        IMobileNotificationAdapter adapter, IPushNotificationsProvider planned, IHubEntitiesProvider content, TimeProvider clock, Random chance,
        SignalBus signals)
    {
        (_adapter, _planned, _content, _clock, _chance, _signals) = (adapter, planned, content, clock, chance, signals);
        _subscription = planned.EnabledRx.Where(isEnabled => !isEnabled).Subscribe(_ => Cancel(_ => true));
    }

    /// <summary>Whether the player wants any.</summary>
    public ReadOnlyReactiveProperty<bool> EnabledRx => _planned.EnabledRx;

    private DateTime Now => _clock.GetLocalNow().DateTime;

    /// <summary>As the tables say.</summary>
    public void PlaneNotifications(PushNotificationType type)
    {
        if (_content.GetHubGameEntities().PushNotificationParameters.FirstOrDefault(plan => plan.NotificationType == type) is { } plan) PlaneNotifications(plan);
    }

    /// <summary>Instead of those of its kind that were planned before.</summary>
    public void PlaneNotifications(IPushNotificationParameters plan)
    {
        Cancel(info => info.NotificationType == plan.NotificationType);
        for (var day = plan.DaysOffset; day < plan.DaysOffset + plan.DaysCount; day++)
            if (Now.Date.AddDays(day) + plan.FireTime is var time && time >= Now) Add(plan, time);
    }

    /// <summary>Also those of earlier days, which nobody will see any more.</summary>
    public void CancelTodayNotificationsByType(PushNotificationType type) =>
        Cancel(info => info.NotificationType == type && info.FireTime < Now.Date.AddDays(1));

    public void Dispose() => _subscription.Dispose();

    private void Add(IPushNotificationParameters plan, DateTime time)
    {
        var (title, description) = PushNotificationTextKeyProvider.Get(plan, _chance);
        var id = _adapter.ScheduleNotification(time, title, description, plan.NotificationType);
        _planned.AddNotification(id, title, description, time, plan.NotificationType);
    }

    private void Cancel(Func<PushNotificationInfo, bool> isMeant)
    {
        foreach (var info in _planned.PushNotificationInfos.Where(isMeant))
        {
            _adapter.CancelNotification(info.Id!);
            _planned.CancelNotification(info.Id!);
        }
        _signals.Fire(UpdateSaveSignal.Defer);
    }
}
