namespace Brevane.Tarnwick.LevelGeneration;

internal abstract class BaseGrid(int width, int height, float cellSize, Vector2 origin) : IGrid
{
    public int Width => width;

    public int Height => height;

    public float CellSize => cellSize;

    public Vector2 OriginPosition => origin;

    public Cell GetXy(Vector2 worldPosition) => Cell.Nearest((worldPosition - origin) / cellSize);

    public Vector2 GetWorldPosition(int x, int y) => origin + new Vector2(x, y) * cellSize;

    public Vector2 GetCellCenterWorldPosition(Vector2 worldPosition) => Cell.Nearest(worldPosition);

    protected bool IsInside(int x, int y) => (uint)x < width && (uint)y < height;

    protected int IndexOf(int x, int y) => x + y * width;
}
