using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.FirstRoom;

/// <summary>Joins wall tiles around the open cells of a room. A wall's marker is the corner where four tiles meet.</summary>
internal sealed class RoomWalls
{
    private const int Margin = 3;

    // What lies left, right, above and below a marker: another wall, an open cell, or nothing.
    private static readonly Dictionary<string, string> Kinds = new()
    {
        ["WWNO"] = "WallTop", ["WWON"] = "WallBottom", ["NOWW"] = "WallLeft", ["ONWW"] = "WallRight",
        ["NWNW"] = "CornerLeftTopOuter", ["WNNW"] = "CornerRightTopOuter",
        ["NWWN"] = "CornerLeftBottomOuter", ["WNWN"] = "CornerRightBottomOuter",
        ["OWOW"] = "CornerLeftTopInner", ["WOOW"] = "CornerRightTopInner",
        ["OWWO"] = "CornerLeftBottomInner", ["WOWO"] = "CornerRightBottomInner",
        ["OOOO"] = "Column",
    };

    // Which tiles a kind sets around its marker: column and row from there, column and row in the set.
    private static readonly Dictionary<string, (int X, int Y, int Column, int Row)[]> Tiles = new()
    {
        ["CornerLeftTopOuter"] = [(0, 1, 1, 0), (-1, 1, 0, 0), (-1, 0, 0, 1), (0, 0, 1, 1)],
        ["CornerRightTopOuter"] = [(0, 1, 1, 0), (-1, 1, 0, 0), (-1, 0, 0, 1), (0, 0, 1, 1)],
        ["CornerLeftBottomOuter"] = [(-1, 0, 0, 0), (0, 0, 1, 0), (-1, -1, 0, 1), (0, -1, 1, 1)],
        ["CornerRightBottomOuter"] = [(-1, 0, 0, 0), (0, 0, 1, 0), (-1, -1, 0, 1), (0, -1, 1, 1)],
        ["CornerLeftTopInner"] = [(0, 0, 1, 0), (0, -1, 1, 1)],
        ["CornerRightTopInner"] = [(-1, 0, 0, 0), (-1, -1, 0, 1)],
        ["CornerLeftBottomInner"] = [(0, 1, 1, 0), (0, 0, 1, 1)],
        ["CornerRightBottomInner"] = [(-1, 1, 0, 0), (-1, 0, 0, 1)],
    };

    private readonly ArtLibrary _art;
    private readonly HashSet<(int X, int Y)> _open;

    public RoomWalls(ArtLibrary art, HashSet<(int X, int Y)> open, int width, int height)
    {
        (_art, _open) = (art, open);
        Far = new(-Margin, -Margin, width + 2 * Margin, height + 2 * Margin);
        Near = new(-Margin, -Margin, width + 2 * Margin, height + 2 * Margin);
        var markers = open.SelectMany(Around).Where(cell => !open.Contains(cell)).Distinct()
            .OrderBy(cell => KindOf(cell).StartsWith("Corner")).ThenByDescending(cell => cell.Y);   // corners lie over straight walls
        foreach (var marker in markers) Set(marker, KindOf(marker));
    }

    /// <summary>Walls behind the units.</summary>
    public Tilemap Far { get; }

    /// <summary>Walls that hide the units behind them.</summary>
    public Tilemap Near { get; }

    private void Set((int X, int Y) marker, string kind)
    {
        var (x, y) = marker;
        var (column, row) = (Math.Abs(x) % 2, 1 - Math.Abs(y) % 2);
        if (kind is "WallLeft" or "WallRight")
        {
            Put(Near, kind, x - 1, y, 0, row);
            Put(Near, kind, x, y, 1, row);
        }
        else if (Tiles.TryGetValue(kind, out var tiles))
        {
            var map = kind.Contains("TopOuter") || kind.Contains("BottomInner") ? Far : Near;
            foreach (var tile in tiles) Put(map, kind, x + tile.X, y + tile.Y, tile.Column, tile.Row);
        }
        else
        {
            var (map, upper) = kind == "WallBottom" ? (Near, y) : (Far, y + 1);
            Put(map, kind, x, upper, column, 0);
            Put(map, kind, x, upper - 1, column, 1);
        }
    }

    private void Put(Tilemap map, string kind, int x, int y, int column, int row)
    {
        var name = $"Sprites/Environment/Castle/Tilemap/Walls/{kind}_{column}_{row}";
        var others = _art.Alternatives(name);
        var choice = (x - column + 40) * 7 / 2 % (others.Count * 2 + 1);   // the plain tile half of the time, and a pair of columns alike
        map[x, y] = _art.Sprite(choice < others.Count ? others[choice] : name);
    }

    private string KindOf((int X, int Y) cell)
    {
        var key = string.Concat(Letter(-1, 0), Letter(1, 0), Letter(0, 1), Letter(0, -1));
        return Kinds.GetValueOrDefault(key, "None");

        string Letter(int x, int y)
        {
            var neighbour = (cell.X + x, cell.Y + y);
            return _open.Contains(neighbour) ? "O" : Around(neighbour).Any(_open.Contains) ? "W" : "N";
        }
    }

    private static IEnumerable<(int X, int Y)> Around((int X, int Y) cell) =>
        from x in Enumerable.Range(-1, 3) from y in Enumerable.Range(-1, 3) select (cell.X + x, cell.Y + y);
}
