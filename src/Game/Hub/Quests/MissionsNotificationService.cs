/*
 * Keeps the mark on the missions button in step with both kinds of quests. It is drawn when the
 * hub asks its updaters to draw, and also when the flag for new missions turns on.
 */
using Brevane.Tarnwick.Notifications;
using R3;

namespace Brevane.Tarnwick.Quests;

/// <summary>Marks the way to the tasks with how many can be collected, and without a number while there are only new ones.</summary>
internal sealed class MissionsNotificationService : INotificationsUpdater, IDisposable
{
    private readonly IReadOnlyList<IQuestsProvider> _quests;
    private readonly IUiNotificationsProvider _notifications;
    private readonly INotificationsContainer _pins;
    private readonly IDisposable _subscription;

    public MissionsNotificationService(
        IDailyQuestsProvider daily, IProgressQuestsProvider progress, IUiNotificationsProvider notifications, INotificationsContainer pins)
    {
        (_quests, _notifications, _pins) = ([daily, progress], notifications, pins);
        // Only a rising flag redraws; a falling one shows at the next draw. The property passes on
        // its current value at once, so the fields must be set before this line.
        _subscription = notifications.IsMissionsRefreshNotificationEnableRx.Where(isNew => isNew).Subscribe(_ => DrawHubNotification());
    }

    public void DrawHubNotification()
    {
        var complete = _quests.Sum(provider => provider.Quests.Count(quest => quest.IsComplete));
        // Two complete quests give a pin with 2; none, with the flag on, gives a pin without a
        // number.
        _pins.SetMissionNotificationVisible(complete > 0 || _notifications.IsMissionsRefreshNotificationEnableRx.CurrentValue, complete);
    }

    public void Dispose() => _subscription.Dispose();
}
