/*
 * Draws a container's elements in their order, each with the renderer that its attribute names,
 * and passes itself along so that nested containers are drawn the same way.
 */
using System.Reflection;

namespace Brevane.Tarnwick.Ui.Popups;

internal sealed class PopupElementsContainerRender(IReadOnlyList<IPopupElementRender> popupElementRenders) : ISimplePopupElementsContainerRender
{
    /// <summary>
    /// Keyed by concrete class, so binding one renderer class twice throws here.
    /// </summary>
    private readonly Dictionary<Type, IPopupElementRender> _popupElementRenders = popupElementRenders.ToDictionary(render => render.GetType());

    public void Render(IPopupElementsContainer container, SceneObject parent)
    {
        foreach (var element in container.Elements)
        {
            var look = element.GetType().GetCustomAttribute<PopupElementRenderAttribute>() ??
                throw new InvalidOperationException($"{element.GetType().Name} does not say who draws it.");
            _popupElementRenders[look.Renderer].Render(look.TemplatePath, element, parent, this);
        }
    }
}
