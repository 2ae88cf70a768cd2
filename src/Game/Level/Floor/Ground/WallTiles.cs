using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Which tiles a wall sets around its middle, the corner where four tiles meet.</summary>
internal static class WallTiles
{
    // The tile's place from there, and its column and row in the wall's set of two by two.
    private static readonly Dictionary<WallType, WallTile[]> Corners = new()
    {
        [WallType.CornerLeftTopOuter] = [new(0, 1, 1, 0), new(-1, 1, 0, 0), new(-1, 0, 0, 1), new(0, 0, 1, 1)],
        [WallType.CornerRightTopOuter] = [new(0, 1, 1, 0), new(-1, 1, 0, 0), new(-1, 0, 0, 1), new(0, 0, 1, 1)],
        [WallType.CornerLeftBottomOuter] = [new(-1, 0, 0, 0), new(0, 0, 1, 0), new(-1, -1, 0, 1), new(0, -1, 1, 1)],
        [WallType.CornerRightBottomOuter] = [new(-1, 0, 0, 0), new(0, 0, 1, 0), new(-1, -1, 0, 1), new(0, -1, 1, 1)],
        [WallType.CornerLeftTopInner] = [new(0, 0, 1, 0), new(0, -1, 1, 1)],
        [WallType.CornerRightTopInner] = [new(-1, 0, 0, 0), new(-1, -1, 0, 1)],
        [WallType.CornerLeftBottomInner] = [new(0, 1, 1, 0), new(0, 0, 1, 1)],
        [WallType.CornerRightBottomInner] = [new(-1, 1, 0, 0), new(-1, 0, 0, 1)],
    };

    public static bool IsCorner(WallType type) => Corners.ContainsKey(type);

    public static WallTile[] Of(WallType type, Cell place)
    {
        if (Corners.TryGetValue(type, out var corner)) return corner;
        // Straight walls repeat every two tiles along their length.
        var (column, row) = (Math.Abs(place.X) % 2, 1 - Math.Abs(place.Y) % 2);
        return type switch
        {
            WallType.WallBottom => [new(0, -1, column, 1), new(0, 0, column, 0)],
            WallType.WallLeft or WallType.WallRight => [new(-1, 0, 0, row), new(0, 0, 1, row)],
            _ => [new(0, 0, column, 1), new(0, 1, column, 0)],
        };
    }
}

internal readonly record struct WallTile(int X, int Y, int Column, int Row);
