using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

internal sealed class LevelGrid : BaseGrid, ILevelGrid
{
    private readonly GridNode[] _nodes;
    private readonly List<IGridNode> _walls = [];

    public LevelGrid(int width, int height, float cellSize, Vector2 origin) : base(width, height, cellSize, origin)
    {
        _nodes = new GridNode[width * height];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++) _nodes[IndexOf(x, y)] = new(new(x, y));
    }

    public IReadOnlyList<IGridNode> WallsGridList => _walls;

    public void UpdateWallsGridList()
    {
        _walls.Clear();
        for (var x = 0; x < Width; x++)
            for (var y = 0; y < Height; y++)
                if (_nodes[IndexOf(x, y)] is { NodeType: GridNodeType.Wall } wall) _walls.Add(wall);
    }

    public void SetType(int x, int y, GridNodeType type)
    {
        if (!IsInside(x, y)) return;
        var node = _nodes[IndexOf(x, y)];
        node.NodeType = type;
        if (type is GridNodeType.Floor or GridNodeType.Wall) node.IsWalkable = type == GridNodeType.Floor;
    }

    public void SetType(Vector2 worldPosition, GridNodeType type)
    {
        var cell = GetXy(worldPosition);
        SetType(cell.X, cell.Y, type);
    }

    public IGridNode? GetNode(int x, int y) => IsInside(x, y) ? _nodes[IndexOf(x, y)] : null;

    public IGridNode? GetNode(Vector2 worldPosition)
    {
        var cell = GetXy(worldPosition);
        return GetNode(cell.X, cell.Y);
    }

    public bool Contains(Vector2 worldPosition)
    {
        var (place, size) = (worldPosition - OriginPosition, new Vector2(Width, Height) * CellSize);
        return place.X > 0 && place.Y > 0 && place.X < size.X && place.Y < size.Y;
    }

    public void MapWays(Span<bool> isFree, bool isFlying, bool isIgnoreTraps)
    {
        for (var index = 0; index < _nodes.Length; index++) isFree[index] = CanCross(_nodes[index], isFlying, isIgnoreTraps);
    }

    // Whoever flies stays inside, too: it would stop over a wall, half hidden, and fight from there.
    private static bool CanCross(GridNode node, bool isFlying, bool isIgnoreTraps) =>
        isFlying ? node.NodeType is not (GridNodeType.None or GridNodeType.Wall)
            : node.IsWalkable && (isIgnoreTraps || node.NodeType != GridNodeType.Trap);

    private sealed class GridNode(Cell coords) : IGridNode
    {
        public Cell Coords => coords;

        public GridNodeType NodeType { get; set; }

        public bool IsWalkable { get; set; }
    }
}
