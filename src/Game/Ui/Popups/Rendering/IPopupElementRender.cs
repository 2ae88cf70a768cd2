using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Draws one kind of elements.</summary>
public interface IPopupElementRender
{
    void Render(string templatePath, IPopupElement element, SceneObject parent, ISimplePopupElementsContainerRender containerRender);
}

/// <summary>Draws all elements of a container.</summary>
public interface ISimplePopupElementsContainerRender
{
    void Render(IPopupElementsContainer container, SceneObject parent);
}
