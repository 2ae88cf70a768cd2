namespace Brevane.Tarnwick.Data.Levels;

/// <summary>How many cells a piece of furniture stands on: width, then height.</summary>
public enum PropsSize { None, Props1X1, Props3X1, Props1X3, Props2X2, Props1X2 }

public static class PropsSizes
{
    extension(PropsSize size)
    {
        public Cell Cells => size switch
        {
            PropsSize.Props3X1 => new(3, 1),
            PropsSize.Props1X3 => new(1, 3),
            PropsSize.Props2X2 => new(2, 2),
            PropsSize.Props1X2 => new(1, 2),
            _ => new(1, 1),
        };
    }
}
