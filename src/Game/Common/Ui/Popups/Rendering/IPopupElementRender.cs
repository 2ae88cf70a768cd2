namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Draws one kind of elements.</summary>
internal interface IPopupElementRender
{
    void Render(string templatePath, IPopupElement element, SceneObject parent, ISimplePopupElementsContainerRender containerRender);
}

/// <summary>Draws all elements of a container.</summary>
internal interface ISimplePopupElementsContainerRender
{
    void Render(IPopupElementsContainer container, SceneObject parent);
}
