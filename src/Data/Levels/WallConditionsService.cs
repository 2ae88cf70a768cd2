namespace Brevane.Tarnwick.Data.Levels;

/// <summary>Finds the look of a wall from what lies around it.</summary>
public static class WallConditionsService
{
    // Left, right, above and below: another wall, nothing, a pit, or anything else. The first rule that fits counts.
    private static readonly (string Around, WallType Type)[] Rules =
    [
        ("WWNO", WallType.WallTop), ("WWON", WallType.WallBottom),
        ("NOWW", WallType.WallLeft), ("??WT", WallType.WallLeft), ("??TW", WallType.WallLeft), ("ONWW", WallType.WallRight),
        ("NWNW", WallType.CornerLeftTopOuter), ("WNNW", WallType.CornerRightTopOuter),
        ("NWWN", WallType.CornerLeftBottomOuter), ("WNWN", WallType.CornerRightBottomOuter),
        ("OWOW", WallType.CornerLeftTopInner), ("WOOW", WallType.CornerRightTopInner),
        ("OWWO", WallType.CornerLeftBottomInner), ("WOWO", WallType.CornerRightBottomInner),
        ("OOOO", WallType.Column),
    ];

    public static WallType CalculateWallType(LevelMatrixContainer matrix, Cell place)
    {
        if (matrix[place] != GridNodeType.Wall) return WallType.None;
        Span<char> around =
        [
            KindOf(matrix[place.X - 1, place.Y]), KindOf(matrix[place.X + 1, place.Y]),
            KindOf(matrix[place.X, place.Y + 1]), KindOf(matrix[place.X, place.Y - 1]),
        ];
        foreach (var (wanted, type) in Rules)
            if (Fits(wanted, around)) return type;
        return WallType.None;
    }

    /// <summary>Whether a wall stands in front of the floor, so that it hides who walks behind it.</summary>
    public static bool IsAbovePlayer(LevelMatrixContainer matrix, Cell place, WallType type) => type switch
    {
        WallType.WallBottom => matrix[place.X, place.Y - 1] == GridNodeType.None,
        WallType.CornerLeftTopInner => IsRim(matrix, place, GridNodeType.Floor, GridNodeType.None),
        WallType.CornerRightTopInner => IsRim(matrix, place, GridNodeType.None, GridNodeType.Floor),
        WallType.WallLeft or WallType.WallRight => true,
        WallType.CornerLeftBottomOuter or WallType.CornerRightBottomOuter => true,
        _ => false,
    };

    private static bool IsRim(LevelMatrixContainer matrix, Cell place, GridNodeType left, GridNodeType right) =>
        matrix[place.X - 1, place.Y - 1] == left && matrix[place.X + 1, place.Y - 1] == right;

    private static char KindOf(GridNodeType cell) => cell switch
    {
        GridNodeType.Wall => 'W',
        GridNodeType.None => 'N',
        GridNodeType.Trap or GridNodeType.UnWalkableTrap => 'T',
        _ => 'O',
    };

    private static bool Fits(string wanted, ReadOnlySpan<char> around)
    {
        for (var side = 0; side < around.Length; side++)
            if (wanted[side] != '?' && wanted[side] != around[side] && (wanted[side], around[side]) != ('O', 'T')) return false;
        return true;
    }
}
