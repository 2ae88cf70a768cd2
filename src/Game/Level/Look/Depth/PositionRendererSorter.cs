namespace Brevane.Tarnwick.Depth;

/// <summary>Sorts everything that is drawn on its object and below it.</summary>
internal sealed class PositionRendererSorter : PositionRendererSorterBase<Renderer>;
