using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

internal interface IGridNode
{
    Cell Coords { get; }

    GridNodeType NodeType { get; set; }

    bool IsWalkable { get; set; }
}
