/*
 * Ties two buttons to addresses from UrlConstants when the component is created. A click logs
 * where it was made and then opens the page.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Links;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Community;

/// <summary>The two buttons that lead to the game's pages. They hide from those who cannot read them.</summary>
internal sealed class CommunityButtons : SceneComponent
{
    [Required] private readonly Button _fbButton = null!;
    [Required] private readonly Button _vkButton = null!;

    [Inject] private readonly ICommunityButtonsChecker _checker = null!;
    [Inject] private readonly OpenUrlService _urls = null!;
    [Inject] private readonly UrlConstants _links = null!;
    [Inject] private readonly AnalyticsLogger _records = null!;

    protected override void OnCreated()
    {
        Lead(_fbButton, _links.Club, _records.CommunityFollowToFb);
        Lead(_vkButton, _links.News, _records.CommunityFollowToVk);
    }

    private void Lead(Button button, string address, Action<string> tell)
    {
        // The scene is looked up at the click. Any scene but Start is told as hub, the level too.
        // Added before the handler that opens the page, so the event is told first.
        button.Clicked += () => tell(Scene.Name == GameScenes.Start ? "loadScreen" : "hub");
        button.Clicked += () => _urls.OpenUrl(address);
        // Decided once, at creation: a later change of language does not show or hide the button
        // here.
        button.SceneObject.IsActive = address.Length > 0 && _checker.CanShowAll();
    }
}
