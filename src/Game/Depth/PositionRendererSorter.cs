using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Depth;

/// <summary>Sorts everything that is drawn on its object and below it.</summary>
public sealed class PositionRendererSorter : PositionRendererSorterBase<Renderer>;
