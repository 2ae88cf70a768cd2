namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>A room's world cut into cells, counted from the lower left one.</summary>
internal interface IGrid
{
    int Width { get; }

    int Height { get; }

    float CellSize { get; }

    /// <summary>The middle of the lower left cell.</summary>
    Vector2 OriginPosition { get; }

    /// <summary>The cell at a place of the world. It may lie outside the grid.</summary>
    Cell GetXy(Vector2 worldPosition);

    /// <summary>The middle of a cell.</summary>
    Vector2 GetWorldPosition(int x, int y);

    /// <summary>The middle of the whole unit of the world that a place lies in, however small the grid's own cells are.</summary>
    Vector2 GetCellCenterWorldPosition(Vector2 worldPosition);
}
