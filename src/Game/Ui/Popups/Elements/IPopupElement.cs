using System.Numerics;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Whatever a simple popup can hold.</summary>
public interface IPopupElement;

/// <summary>Holds elements in the order in which they are shown.</summary>
public interface IPopupElementsContainer
{
    IReadOnlyCollection<IPopupElement> Elements { get; }

    /// <returns>The container itself.</returns>
    IPopupElementsContainer AddElement(IPopupElement element);

    IPopupElementsContainer AddElement<T>() where T : IPopupElement, new();
}

public abstract class PopupElementsContainer : IPopupElementsContainer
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
