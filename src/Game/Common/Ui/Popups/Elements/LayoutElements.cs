/*
 * Describes how the elements of a popup are arranged. Rows, columns and grids are elements and
 * containers at once, so they can nest: a row may hold columns, which hold texts. Their children
 * sit in the list inherited from PopupElementsContainer, in the order of adding. An indent holds
 * nothing and only takes up space.
 */
namespace Brevane.Tarnwick.Ui.Popups;

internal interface IRowPopupElement : IPopupElement, IPopupElementsContainer
{
    float Spacing { get; }
}

internal interface IColumnPopupElement : IPopupElement, IPopupElementsContainer
{
    float Spacing { get; }
}

internal interface IGridPopupElement : IPopupElement, IPopupElementsContainer
{
    Vector2 CellSize { get; }

    Vector2 Spacing { get; }
}

internal interface IIndentPopupElement : IPopupElement
{
    float Spacing { get; }
}

/// <summary>Its elements stand side by side.</summary>
[PopupElementRender(typeof(RowPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/PopupRow")]
internal sealed class RowPopupElement(float spacing) : PopupElementsContainer, IRowPopupElement
{
    /// <summary>
    /// Has no setter, so the gap is fixed at creation, while elements can still be added
    /// afterwards.
    /// </summary>
    public float Spacing => spacing;
}

/// <summary>Its elements stand one below the other.</summary>
[PopupElementRender(typeof(ColumnPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/PopupColumn")]
internal sealed class ColumnPopupElement(float spacing) : PopupElementsContainer, IColumnPopupElement
{
    public float Spacing => spacing;
}

/// <summary>Its elements stand in cells of one size.</summary>
[PopupElementRender(typeof(GridPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/PopupGrid")]
internal sealed class GridPopupElement(Vector2 spacing, Vector2 cellSize) : PopupElementsContainer, IGridPopupElement
{
    /// <summary>
    /// The constructor takes the spacing first and the cell size second, the reverse of the order
    /// here.
    /// </summary>
    public Vector2 CellSize => cellSize;

    public Vector2 Spacing => spacing;
}

/// <summary>An empty gap.</summary>
[PopupElementRender(typeof(IndentPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Indent")]
internal sealed class IndentPopupElement(float spacing) : IIndentPopupElement
{
    public float Spacing => spacing;
}
