using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Community;

internal interface ICommunityNotificationService
{
    void OnCommunityOpen();
}

/// <summary>Marks the way to the game's pages until the player has looked at them once.</summary>
internal sealed class CommunityNotificationService(IActionsCounterProvider actions, INotificationsContainer pins)
    : ICommunityNotificationService, INotificationsUpdater
{
    private const string Opened = "FirstCommunityNotification";

    public void OnCommunityOpen()
    {
        if (actions.GetActionCount(Opened) == 0) actions.IncrementActionCount(Opened);
    }

    public void DrawHubNotification() => pins.SetCommunityNotificationVisible(actions.GetActionCount(Opened) == 0);
}
