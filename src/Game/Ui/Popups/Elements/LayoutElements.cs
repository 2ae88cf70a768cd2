using System.Numerics;

namespace Brevane.Tarnwick.Ui.Popups;

public interface IRowPopupElement : IPopupElement, IPopupElementsContainer
{
    float Spacing { get; }
}

public interface IColumnPopupElement : IPopupElement, IPopupElementsContainer
{
    float Spacing { get; }
}

public interface IGridPopupElement : IPopupElement, IPopupElementsContainer
{
    Vector2 CellSize { get; }

    Vector2 Spacing { get; }
}

public interface IIndentPopupElement : IPopupElement
{
    float Spacing { get; }
}

/// <summary>Its elements stand side by side.</summary>
[PopupElementRender(typeof(RowPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/PopupRow")]
public sealed class RowPopupElement(float spacing) : PopupElementsContainer, IRowPopupElement
{
    public float Spacing => spacing;
}

/// <summary>Its elements stand one below the other.</summary>
[PopupElementRender(typeof(ColumnPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/PopupColumn")]
public sealed class ColumnPopupElement(float spacing) : PopupElementsContainer, IColumnPopupElement
{
    public float Spacing => spacing;
}

/// <summary>Its elements stand in cells of one size.</summary>
[PopupElementRender(typeof(GridPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/PopupGrid")]
public sealed class GridPopupElement(Vector2 spacing, Vector2 cellSize) : PopupElementsContainer, IGridPopupElement
{
    public Vector2 CellSize => cellSize;

    public Vector2 Spacing => spacing;
}

/// <summary>An empty gap.</summary>
[PopupElementRender(typeof(IndentPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Indent")]
public sealed class IndentPopupElement(float spacing) : IIndentPopupElement
{
    public float Spacing => spacing;
}
