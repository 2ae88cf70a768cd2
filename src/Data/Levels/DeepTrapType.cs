namespace Brevane.Tarnwick.Data.Levels;

/// <summary>The look of one cell of a pit, which follows from its neighbours. Tiles are named after it.</summary>
public enum DeepTrapType
{
    None, Single, TrapTop, TrapBottom, TrapLeft, TrapRight, TrapCenter,
    CornerLeftTop, CornerRightTop, CornerLeftBottom, CornerRightBottom,
    SingleHorizontal, SingleVertical, CornerLeftSingle, CornerRightSingle, CornerTopSingle, CornerBottomSingle,
}
