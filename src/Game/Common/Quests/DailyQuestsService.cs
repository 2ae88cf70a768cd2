/*
 * Replaces the daily quests when their time has come. The timer system asks IsNextQuestsReady and
 * then calls UpdateDailyQuests, which checks again, so calling it too early does nothing. A
 * refresh also raises the notification, sets the cups to zero and asks for a deferred save.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Quests;

/// <summary>Hands out the day's quests. The next ones come at midnight, by the player's own clock.</summary>
internal interface IDailyQuestsService
{
    TimeSpan GetTimeForNextDailyQuests();

    bool IsNextQuestsReady();

    /// <summary>Replaces the quests of yesterday, whether they are done or not.</summary>
    void UpdateDailyQuests();
}

internal sealed class DailyQuestsService(
    IDailyQuestsProvider quests, IGeneralGameEntitiesProvider entities, IDailyCupProvider cups, IUiNotificationsProvider notifications,
    SignalBus signals, TimeProvider clock, Random chance) : IDailyQuestsService
{
    private DateTime Now => clock.GetLocalNow().DateTime;

    public TimeSpan GetTimeForNextDailyQuests() => quests.NextDailyQuestsAvailableTime - Now;

    public bool IsNextQuestsReady() =>
        GetTimeForNextDailyQuests() is var left && (left <= TimeSpan.Zero || left > quests.DurationForNextQuests + UserSessionsProvider.WrongClock);

    public void UpdateDailyQuests()
    {
        if (!IsNextQuestsReady()) return;
        notifications.ChangeMissionNotificationRefreshState(true);
        cups.Quantity = 0;
        // Counts from the start of today: a refresh at 18:00 leaves six hours, not a day.
        quests.NextDailyQuestsAvailableTime = Now.Date + quests.DurationForNextQuests;
        quests.Clear();
        quests.AddDailyQuests(entities.GetGeneralsGameEntities().DailyQuests.Where(model => model.InRotation).Select(model => new QuestInfo(model, chance)));
        signals.Fire(UpdateSaveSignal.Defer);
    }
}
