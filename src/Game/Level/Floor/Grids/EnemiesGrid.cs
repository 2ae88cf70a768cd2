namespace Brevane.Tarnwick.LevelGeneration;

internal sealed class EnemiesGrid(int width, int height, float cellSize, Vector2 origin)
    : BaseGrid(width, height, cellSize, origin), IEnemiesGrid
{
    private readonly int[] _holders = new int[width * height];

    public void SetValue(int x, int y, int instanceId = 0)
    {
        if (IsInside(x, y)) _holders[IndexOf(x, y)] = instanceId;
    }

    public void SetValue(Vector2 worldPosition, int instanceId = 0)
    {
        var cell = GetXy(worldPosition);
        SetValue(cell.X, cell.Y, instanceId);
    }

    public int GetValue(int x, int y) => IsInside(x, y) ? _holders[IndexOf(x, y)] : 0;

    public int GetValue(Vector2 worldPosition)
    {
        var cell = GetXy(worldPosition);
        return GetValue(cell.X, cell.Y);
    }

    public void CloseHeld(Span<bool> isFree, int instanceId)
    {
        for (var index = 0; index < _holders.Length; index++)
            if (_holders[index] != 0 && _holders[index] != instanceId) isFree[index] = false;
    }
}
