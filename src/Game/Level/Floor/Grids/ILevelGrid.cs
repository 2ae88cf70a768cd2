using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Where one can walk in a room. A unit of the world has two nodes each way.</summary>
internal interface ILevelGrid : IGrid
{
    IReadOnlyList<IGridNode> WallsGridList { get; }

    /// <summary>To be called once walls have come or gone.</summary>
    void UpdateWallsGridList();

    /// <summary>Floor becomes walkable and wall does not; other types leave that as it is. Nodes outside the grid are ignored.</summary>
    void SetType(int x, int y, GridNodeType type);

    void SetType(Vector2 worldPosition, GridNodeType type);

    /// <summary>Null outside the grid.</summary>
    IGridNode? GetNode(int x, int y);

    IGridNode? GetNode(Vector2 worldPosition);

    bool Contains(Vector2 worldPosition);

    /// <summary>Tells of each node, row by row, whether somebody can cross it who flies or does not mind traps.</summary>
    void MapWays(Span<bool> isFree, bool isFlying, bool isIgnoreTraps);
}
