using Brevane.Engine.Interface;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>Draws the screen of a page, and lets the page begin on it.</summary>
internal sealed class PageRender : IPopupElementRender
{
    public void Render(string templatePath, IPopupElement element, SceneObject parent, ISimplePopupElementsContainerRender containerRender)
    {
        var screen = parent.Create(templatePath + PageClasses.ScreenOf(element.GetType()));
        screen.FindChild("_screenDim")?.IsActive = false;   // the popup has one
        screen.AddView((Page)element);
    }
}
