namespace Brevane.Tarnwick.Data.Levels;

/// <summary>What lies on a cell of a room, or on a node of its walk grid.</summary>
public enum GridNodeType { None, Floor, Wall, Props, Trap, UnWalkableTrap, PropsDestroy, Corridor }
