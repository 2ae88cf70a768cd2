namespace Brevane.Tarnwick.Depth;

/// <summary>Sorts groups, whose parts stay together.</summary>
internal sealed class PositionGroupSorter : PositionRendererSorterBase<SortingGroup>;
