using Brevane.Tarnwick.Gifts;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Signals;
using static Brevane.Tarnwick.Data.Models.PushNotificationType;

namespace Brevane.Tarnwick.Reminders;

/// <summary>Asks players back who have been away for days. Each visit puts it off.</summary>
internal sealed class ReactivePushNotificationService(PushNotificationsPlanner planner, SignalBus signals) : PushNotificationServiceBase(planner, signals)
{
    protected override void Plan() => Planner.PlaneNotifications(Reactive);
}

/// <summary>Reminds of the day's gift.</summary>
internal sealed class DailyRewardPushNotificationService(IDailyRewardProvider gifts, PushNotificationsPlanner planner, SignalBus signals)
    : PushNotificationServiceBase(planner, signals, typeof(TakeDailyRewardSignal))
{
    protected override void Plan()
    {
        Planner.PlaneNotifications(DailyReward);
        if (!gifts.HaveReadyToClaimRewards) Planner.CancelTodayNotificationsByType(DailyReward);
    }
}

/// <summary>Tells of new tasks, and in the evening of those that were begun and are still open.</summary>
internal sealed class DailyQuestPushNotificationService(IDailyQuestsProvider quests, PushNotificationsPlanner planner, SignalBus signals)
    : PushNotificationServiceBase(planner, signals, typeof(CompleteDailyQuestSignal))
{
    protected override void Plan()
    {
        Planner.PlaneNotifications(DailyQuestsUpdate);
        if (quests.MainQuestInfo?.CurrentGoal is not { CurrentAmount: > 0 } goal) return;
        if (goal.IsComplete) Planner.CancelTodayNotificationsByType(DailyQuestsNotCompleted);
        else Planner.PlaneNotifications(DailyQuestsNotCompleted);
        Planner.CancelTodayNotificationsByType(DailyQuestsUpdate);
    }
}
