using Brevane.Tarnwick.Data.Levels;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.LevelGeneration;

public interface IGridNode
{
    Cell Coords { get; }

    GridNodeType NodeType { get; set; }

    bool IsWalkable { get; set; }
}
