/*
 * Shows the window with the community buttons and marks the pages as looked at. The element names
 * its template, and Build fills that with the layout, the buttons and the close button.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Community;

internal interface ICommunityPopupPresenter
{
    void Show();
}

[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class CommunityPopupElement : IPopupElement
{
    private const string Template = "Prefabs/UI/HubScene/Popups/Community/CommunityPopupElement";

    [Template(Template)]
    private static void Build(SceneObject popup)
    {
        popup.BuildAs("Screens/19-community/CommunityPopupElement").AddView<CommunityButtons>();
        popup.AddView<WindowCloseButton>();
    }
}

internal sealed class CommunityPopupPresenter(IPopupSystem popups, ICommunityNotificationService notification) : ICommunityPopupPresenter
{
    public void Show()
    {
        popups.ForceShow(WindowPopup.With(new CommunityPopupElement()));
        // Showing the window is enough to count as a look, even if neither button is pressed.
        notification.OnCommunityOpen();
    }
}
