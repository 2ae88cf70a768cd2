using System.Globalization;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Notifications;

namespace Brevane.Tarnwick.Reminders;

/// <summary>Shows reminders while the game is closed, where there is a service for that.</summary>
internal interface IMobileNotificationAdapter
{
    /// <param name="titleId">The key of its title. Without one it is the game's.</param>
    /// <returns>Its id.</returns>
    string ScheduleNotification(DateTime fireTime, string? titleId, string descriptionId, PushNotificationType type);

    void CancelNotification(string id);

    /// <summary>The id of the reminder that has led the player here, if one has.</summary>
    string? GetLastNotificationId();
}

/// <summary>Nothing on a desk can show them, so they are only noted.</summary>
internal sealed class LocalNotificationAdapter(IPushNotificationsProvider planned, ILocalizationProvider texts, IEventLog log, OpenedByReminder opened)
    : IMobileNotificationAdapter
{
    public string ScheduleNotification(DateTime fireTime, string? titleId, string descriptionId, PushNotificationType type)
    {
        var last = planned.PushNotificationInfos.Select(info => int.TryParse(info.Id, out var id) ? id : 0).DefaultIfEmpty().Max();
        var id = (last + 1).ToString(CultureInfo.InvariantCulture);
        log.Note("Reminder", new Dictionary<string, object>
        {
            ["id"] = id, ["type"] = type.ToString(), ["fireTime"] = fireTime.ToString("s"), ["title"] = titleId is null ? "Tarnwick" : texts.Get(titleId),
            ["text"] = texts.Get(descriptionId),
        });
        return id;
    }

    public void CancelNotification(string id)
    {
    }

    public string? GetLastNotificationId() => opened.Id;
}
