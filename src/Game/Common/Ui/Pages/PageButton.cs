using Brevane.Engine.Interface;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>Leads where "opens" in screens.json says: to a page, or back. It is not there while that page is shut.</summary>
internal sealed class PageButton : SceneComponent
{
    private const string Back = "back";

    [Inject] private readonly Pages _pages = null!;
    [Inject] private readonly IReadOnlyList<IPageGuard> _guards = null!;

    protected override void OnCreated()
    {
        var (button, target) = (SceneObject.Get<Button>(), SceneObject.Get<Element>().Opens!);
        if (target == Back)
        {
            button.Clicked += () => SceneObject.FindAbove<SimplePopup>()?.PressClose();
            return;
        }
        var page = PageClasses.All[target];
        button.Clicked += () => _pages.Open(page);
        if (_guards.Any(guard => guard.IsShut(page))) SceneObject.IsActive = false;
    }
}
