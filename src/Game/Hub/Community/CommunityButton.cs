namespace Brevane.Tarnwick.Community;

/// <summary>Is there for those who can read the game's pages.</summary>
internal sealed class CommunityButton : SceneComponent
{
    [Inject] private readonly ICommunityButtonsChecker _checker = null!;

    protected override void OnCreated() => SceneObject.IsActive = _checker.CanShowAll();
}
