/*
 * Lays out groups of elements and the gaps between them. Row, column and grid set the spacing of
 * their Stack and then call the container renderer again with themselves as the container, so
 * groups can be nested to any depth. The indent has no children and only asks for room.
 */
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

internal sealed class RowPopupElementRender : PopupElementRenderBase<IRowPopupElement>
{
    protected override void Setup(IRowPopupElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        // One number serves both axes. The vector form of Pixels only divides; the rule of the
        // float form that turns negatives into -1 does not apply here.
        made.Get<Stack>().Spacing = PopupSizes.Pixels(new Vector2(element.Spacing));
        containerRender.Render(element, made);
    }
}

internal sealed class ColumnPopupElementRender : PopupElementRenderBase<IColumnPopupElement>
{
    protected override void Setup(IColumnPopupElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        // The stack is looked up here, not taken from the made object as in a row, and the
        // children must go under the object that holds it.
        var column = made.GetBelow<Stack>();
        column.Spacing = PopupSizes.Pixels(new Vector2(element.Spacing));
        containerRender.Render(element, column.SceneObject);
    }
}

internal sealed class GridPopupElementRender : PopupElementRenderBase<IGridPopupElement>
{
    protected override void Setup(IGridPopupElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        var grid = made.Get<Stack>();
        (grid.Spacing, grid.Cell) = (PopupSizes.Pixels(element.Spacing), PopupSizes.Pixels(element.CellSize));
        containerRender.Render(element, made);
    }
}

internal sealed class IndentPopupElementRender : PopupElementRenderBase<IIndentPopupElement>
{
    /// <summary>
    /// Wishes the same length both ways, so one indent works in a row as well as in a column.
    /// </summary>
    protected override void Setup(IIndentPopupElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender) =>
        made.Get<Element>().Wish = PopupSizes.Pixels(new Vector2(element.Spacing));
}

internal static class LayoutTemplates
{
    private const string Elements = "Prefabs/UI/General/Popups/Simple/Elements/";

    [Template(Elements + "PopupRow")]
    private static void Row(SceneObject row) => row.BuildAs("Pieces/popupRow");

    [Template(Elements + "PopupColumn")]
    private static void Column(SceneObject column) => column.BuildAs("Pieces/popupColumn");

    [Template(Elements + "PopupGrid")]
    private static void Grid(SceneObject grid) => grid.BuildAs("Pieces/popupGrid");

    [Template(Elements + "Indent")]
    private static void Indent(SceneObject indent) => indent.BuildAs("Pieces/popupIndent");
}
