/*
 * Tells the interface whether there are unseen missions, and remembers it in the save. The
 * reactive value mirrors the record: a change writes both, and loading copies the record into it.
 */
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using R3;

namespace Brevane.Tarnwick.Notifications;

internal interface IUiNotificationsProvider
{
    /// <summary>Whether there are tasks that the player has not seen yet.</summary>
    ReadOnlyReactiveProperty<bool> IsMissionsRefreshNotificationEnableRx { get; }

    void ChangeMissionNotificationRefreshState(bool value);
}

internal sealed class UiNotificationsProvider(UiNotificationsSave save)
    : IUiNotificationsProvider, ISaveProvider, ISavePostLoadHandler
{
    private readonly Rx<bool> _isRefreshed = new(false);

    public ReadOnlyReactiveProperty<bool> IsMissionsRefreshNotificationEnableRx => _isRefreshed;

    public void ChangeMissionNotificationRefreshState(bool value) =>
        _isRefreshed.Value = save.IsMissionsRefreshNotificationEnable = value;

    public void OnSaveLoaded(bool success)
    {
        // When nothing was stored the value is left as it is, so subscribers hear no change.
        if (success) _isRefreshed.Value = save.IsMissionsRefreshNotificationEnable;
    }
}
