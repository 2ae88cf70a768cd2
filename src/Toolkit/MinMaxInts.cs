namespace Brevane.Toolkit;

/// <summary>A range, both ends included.</summary>
public record struct MinMaxInts(int Min, int Max);
