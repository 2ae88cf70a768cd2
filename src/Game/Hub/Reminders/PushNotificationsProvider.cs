using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using R3;

namespace Brevane.Tarnwick.Notifications;

/// <summary>The reminders that are planned, and whether the player wants any.</summary>
internal interface IPushNotificationsProvider
{
    IReadOnlyList<PushNotificationInfo> PushNotificationInfos { get; }

    bool Enabled { get; }

    ReadOnlyReactiveProperty<bool> EnabledRx { get; }

    void AddNotification(string id, string? titleId, string descriptionId, DateTime fireTime, PushNotificationType type);

    PushNotificationInfo? GetInfo(string id);

    void CancelNotification(string id);

    void SetEnabled(bool value);
}

internal sealed class PushNotificationsProvider(PushNotificationsSave save)
    : IPushNotificationsProvider, ISaveProvider, ISavePostLoadHandler
{
    private readonly Rx<bool> _enabled = new(true);

    public IReadOnlyList<PushNotificationInfo> PushNotificationInfos => [.. save.PushNotificationInfos];

    public bool Enabled => _enabled.Value;

    public ReadOnlyReactiveProperty<bool> EnabledRx => _enabled;

    public void AddNotification(string id, string? titleId, string descriptionId, DateTime fireTime, PushNotificationType type) =>
        save.PushNotificationInfos.Add(new()
        {
            Id = id,
            TitleId = titleId,
            DescriptionId = descriptionId,
            FireTime = fireTime,
            NotificationType = type,
        });

    public PushNotificationInfo? GetInfo(string id) => save.PushNotificationInfos.Find(info => info.Id == id);

    public void CancelNotification(string id)
    {
        if (GetInfo(id) is { } info) save.PushNotificationInfos.Remove(info);
    }

    public void SetEnabled(bool value) => _enabled.Value = save.Enabled = value;

    public void OnSaveLoaded(bool success)
    {
        if (success) _enabled.Value = save.Enabled;
    }
}
