/*
 * Turns one element into a scene object: the base class checks the type, creates the template
 * below the parent and leaves the filling to Setup.
 */
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Makes an element's template and fills it.</summary>
internal abstract class PopupElementRenderBase<TElement> : IPopupElementRender where TElement : class, IPopupElement
{
    public virtual void Render(string templatePath, IPopupElement element, SceneObject parent, ISimplePopupElementsContainerRender containerRender)
    {
        // An element of another type is passed over silently, and no template is created for it.
        if (element is TElement known) Setup(known, parent.Create(templatePath), containerRender);
    }

    protected abstract void Setup(TElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender);

    /// <summary>
    /// A null size changes nothing; otherwise the larger of minimum and preferred counts.
    /// </summary>
    protected static void Resize(SceneObject made, IPreferredSize? size) => made.Get<Element>().Ask(size);
}

/// <summary>For templates whose own components do all the work.</summary>
internal sealed class SetupLessPopupElementRender : IPopupElementRender
{
    public void Render(string templatePath, IPopupElement element, SceneObject parent, ISimplePopupElementsContainerRender containerRender) =>
        parent.Create(templatePath);
}
