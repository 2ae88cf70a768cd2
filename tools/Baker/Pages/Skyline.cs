namespace Brevane.Baker.Pages;

/// <summary>How far a page is filled at each of its columns. Each picture goes where it can lie highest, also below shorter ones.</summary>
internal sealed class Skyline(int width)
{
    private readonly int[] _filled = new int[width / PageWriter.Grid];

    public int Height => _filled.Max();

    /// <summary>Where the next cell of that width would begin.</summary>
    public int Top(int across) => Find(across).Y;

    public (int X, int Y) Place(int across, int down)
    {
        var (column, y) = Find(across);
        _filled.AsSpan(column, across / PageWriter.Grid).Fill(y + down);
        return (column * PageWriter.Grid, y);
    }

    private (int Column, int Y) Find(int across)
    {
        var (best, lowest, columns) = (0, int.MaxValue, across / PageWriter.Grid);
        for (var column = 0; column + columns <= _filled.Length; column++)
        {
            var y = 0;
            foreach (var filled in _filled.AsSpan(column, columns)) y = Math.Max(y, filled);
            if (y < lowest) (best, lowest) = (column, y);
        }
        return (best, lowest);
    }
}
