namespace Brevane.Tarnwick.Data.Levels;

/// <summary>Finds the look of a pit's cell from the pit's cells beside it.</summary>
public static class DeepTrapConditionService
{
    // By the neighbours that are pit: 1 left, 2 right, 4 above, 8 below.
    private static readonly DeepTrapType[] Types =
    [
        DeepTrapType.Single, DeepTrapType.CornerRightSingle, DeepTrapType.CornerLeftSingle, DeepTrapType.SingleHorizontal,
        DeepTrapType.CornerBottomSingle, DeepTrapType.CornerRightBottom, DeepTrapType.CornerLeftBottom, DeepTrapType.TrapBottom,
        DeepTrapType.CornerTopSingle, DeepTrapType.CornerRightTop, DeepTrapType.CornerLeftTop, DeepTrapType.TrapTop,
        DeepTrapType.SingleVertical, DeepTrapType.TrapRight, DeepTrapType.TrapLeft, DeepTrapType.TrapCenter,
    ];

    public static DeepTrapType CalculateTrapType(LevelMatrixContainer matrix, Cell place)
    {
        if (matrix[place] != GridNodeType.Trap) return DeepTrapType.None;
        return Types[IsPit(-1, 0) | IsPit(1, 0) << 1 | IsPit(0, 1) << 2 | IsPit(0, -1) << 3];

        int IsPit(int x, int y) => matrix[place.X + x, place.Y + y] == GridNodeType.Trap ? 1 : 0;
    }
}
