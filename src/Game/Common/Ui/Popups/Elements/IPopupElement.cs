namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Whatever a simple popup can hold.</summary>
internal interface IPopupElement;

/// <summary>Holds elements in the order in which they are shown.</summary>
internal interface IPopupElementsContainer
{
    IReadOnlyCollection<IPopupElement> Elements { get; }

    /// <returns>The container itself.</returns>
    IPopupElementsContainer AddElement(IPopupElement element);

    IPopupElementsContainer AddElement<T>() where T : IPopupElement, new();
}

internal abstract class PopupElementsContainer : IPopupElementsContainer
{
    private readonly List<IPopupElement> _elements = [];

    public IReadOnlyCollection<IPopupElement> Elements => _elements;

    public IPopupElementsContainer AddElement(IPopupElement element)
    {
        _elements.Add(element);
        return this;
    }

    public IPopupElementsContainer AddElement<T>() where T : IPopupElement, new() => AddElement(new T());
}
