/*
 * Builds the gaps, containers and pictures of a popup as chained calls on IPopupElementsContainer.
 * Each call creates one element and passes it to AddElement, which gives the container back so
 * that the next call can follow. Rows, columns and grids go through AddFilled, which runs the
 * callback on the new element first.
 */
using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Gaps, rows, columns and grids. The callback fills them before they are added.</summary>
internal static class PopupLayoutElementsExtensions
{
    public static IPopupElementsContainer AddIndent(this IPopupElementsContainer container, float spacing = SimplePopupConstants.SpacingDefault) =>
        container.AddElement(new IndentPopupElement(spacing));

    public static IPopupElementsContainer AddRow(
        this IPopupElementsContainer container, Action<IRowPopupElement> rowCallback, float spacing = SimplePopupConstants.SpacingDefault) =>
        container.AddFilled(new RowPopupElement(spacing), rowCallback);

    public static IPopupElementsContainer AddColumn(
        this IPopupElementsContainer container, Action<IColumnPopupElement> rowCallback, float spacing = SimplePopupConstants.SpacingDefault) =>
        container.AddFilled(new ColumnPopupElement(spacing), rowCallback);

    /// <summary>
    /// Both vectors have the same type, so swapping the gap and the cell size still compiles; the
    /// gap comes first.
    /// </summary>
    public static IPopupElementsContainer AddGrid(
        this IPopupElementsContainer container, Action<IGridPopupElement> rowCallback, Vector2 spacing, Vector2 cellSize) =>
        container.AddFilled(new GridPopupElement(spacing, cellSize), rowCallback);

    /// <summary>
    /// Filling comes before adding, so if the callback throws, the new element is not added.
    /// Whatever the callback adds to the outer container instead of to its argument lands ahead of
    /// the new element.
    /// </summary>
    private static IPopupElementsContainer AddFilled<T>(this IPopupElementsContainer container, T element, Action<T> fill) where T : IPopupElement
    {
        fill(element);
        return container.AddElement(element);
    }
}

internal static class PopupImageElementsExtensions
{
    public static IPopupElementsContainer AddRawImage(this IPopupElementsContainer container, Sprite texture) =>
        container.AddElement(new RawImagePopupElement(texture));

    public static IPopupElementsContainer AddSprite(this IPopupElementsContainer container, Sprite sprite) =>
        container.AddElement(new SpritePopupElement(sprite));
}
