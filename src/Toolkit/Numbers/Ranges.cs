namespace Brevane.Toolkit;

/// <summary>The least and the most of what a table allows.</summary>
public record struct MinMaxInts(int Min, int Max);

/// <summary>From its start up to, but without, its end.</summary>
public readonly record struct FloatRange(float Start, float End)
{
    public bool InRange(float value) => Start <= value && value < End;
}
