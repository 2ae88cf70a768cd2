using Brevane.Engine.Interface;
using Brevane.Tarnwick.Links;

namespace Brevane.Tarnwick.Community;

/// <summary>The two buttons that lead to the game's pages. They hide from those who cannot read them.</summary>
internal sealed class CommunityButtons : SceneComponent
{
    [Required] private readonly Button _fbButton = null!;
    [Required] private readonly Button _vkButton = null!;

    [Inject] private readonly ICommunityButtonsChecker _checker = null!;
    [Inject] private readonly OpenUrlService _urls = null!;

    protected override void OnCreated()
    {
        _fbButton.Clicked += () => _urls.OpenUrl(UrlConstants.Facebook);
        _vkButton.Clicked += () => _urls.OpenUrl(UrlConstants.Vk);
        _fbButton.SceneObject.IsActive = _vkButton.SceneObject.IsActive = _checker.CanShowAll();
    }
}
