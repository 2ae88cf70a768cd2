using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Depth;

/// <summary>Sorts groups, whose parts stay together.</summary>
public sealed class PositionGroupSorter : PositionRendererSorterBase<SortingGroup>;
