namespace Brevane.Tarnwick.Data.Levels;

/// <summary>The side of a room on which a door opens.</summary>
public enum ExitType { None, VerticalLeft, VerticalRight, HorizontalTop, HorizontalBottom }

public static class ExitTypes
{
    extension(ExitType exit)
    {
        /// <summary>The door that a room needs to be joined to this one.</summary>
        public ExitType Opposite => exit switch
        {
            ExitType.VerticalLeft => ExitType.VerticalRight,
            ExitType.VerticalRight => ExitType.VerticalLeft,
            ExitType.HorizontalTop => ExitType.HorizontalBottom,
            ExitType.HorizontalBottom => ExitType.HorizontalTop,
            _ => ExitType.None,
        };

        /// <summary>The step that leads out of the room.</summary>
        public Cell Outward => exit switch
        {
            ExitType.VerticalLeft => new(-1, 0),
            ExitType.VerticalRight => new(1, 0),
            ExitType.HorizontalTop => new(0, 1),
            ExitType.HorizontalBottom => new(0, -1),
            _ => default,
        };

        /// <summary>The step from the first cell of the opening to the second one.</summary>
        public Cell Along => exit is ExitType.HorizontalTop or ExitType.HorizontalBottom ? new(1, 0) : new(0, 1);
    }
}
