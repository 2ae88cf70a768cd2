using Brevane.Engine.Interface;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>Leads where "opens" in screens.json says: to a page, or back. It hides as long as nobody has written that page.</summary>
internal sealed class PageButton : SceneComponent
{
    private const string Back = "back";

    [Inject] private readonly Pages _pages = null!;

    protected override void OnCreated()
    {
        var (button, target) = (SceneObject.Get<Button>(), SceneObject.Get<Element>().Opens!);
        if (target == Back) button.Clicked += () => SceneObject.FindAbove<SimplePopup>()?.PressClose();
        else if (PageClasses.All.TryGetValue(target, out var page)) button.Clicked += () => _pages.Open(page);
        else SceneObject.IsActive = false;
    }
}
