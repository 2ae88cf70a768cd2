/*
 * Shows the buttons that lead to the community. Creating the page also tells the notification
 * service that the player has looked, so the hub's mark is off when next drawn.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Community;

internal interface ICommunityPopupPresenter : IPopupPresenter;

internal sealed class CommunityPopupPresenter(Pages pages) : PagePresenter<CommunityPage>(pages), ICommunityPopupPresenter;

/// <summary>Leads to where players meet.</summary>
[Screen("19-community")]
internal sealed class CommunityPage(ICommunityNotificationService notification) : Page
{
    protected override void OnCreated()
    {
        SceneObject.AddView<CommunityButtons>();
        notification.OnCommunityOpen();
    }
}
