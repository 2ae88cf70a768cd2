/*
 * Each side has its own bit, so Right | Up is 5.
 */
namespace Brevane.Toolkit;

[Flags]
public enum DirectionEnum { None = 0, Right = 1, Left = 2, Up = 4, Down = 8, All = -1 }
