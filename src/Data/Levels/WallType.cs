namespace Brevane.Tarnwick.Data.Levels;

/// <summary>The look of a wall, which follows from what lies around it. Tiles are named after it.</summary>
public enum WallType
{
    None, Column, WallTop, WallBottom, WallLeft, WallRight,
    CornerLeftTopOuter, CornerRightTopOuter, CornerLeftBottomOuter, CornerRightBottomOuter,
    CornerLeftTopInner, CornerRightTopInner, CornerLeftBottomInner, CornerRightBottomInner,
}
