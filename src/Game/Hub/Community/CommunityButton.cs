using Brevane.Tarnwick.Links;

namespace Brevane.Tarnwick.Community;

/// <summary>Is there for those who can read the game's pages.</summary>
internal sealed class CommunityButton : SceneComponent
{
    [Inject] private readonly ICommunityButtonsChecker _checker = null!;
    [Inject] private readonly UrlConstants _links = null!;

    protected override void OnCreated() => SceneObject.IsActive = _links.HasPages && _checker.CanShowAll();
}
