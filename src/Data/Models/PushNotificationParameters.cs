namespace Brevane.Tarnwick.Data.Models;

public enum PushNotificationType { DailyReward, DailyQuestsUpdate, DailyQuestsNotCompleted, Reactive }

public interface IPushNotificationParameters : IIdHolder<string>
{
    PushNotificationType NotificationType { get; }

    /// <summary>The time of day.</summary>
    TimeSpan FireTime { get; }

    /// <summary>How many texts there are to draw from.</summary>
    int TextCount { get; }

    int DaysCount { get; }

    /// <summary>Days from today to the first one.</summary>
    int DaysOffset { get; }
}

public sealed record PushNotificationParameters : IPushNotificationParameters
{
    public string Id { get; init; } = "";
    public PushNotificationType NotificationType { get; init; }
    public TimeSpan FireTime { get; init; }
    public int TextCount { get; init; }
    public int DaysCount { get; init; }
    public int DaysOffset { get; init; }
}
