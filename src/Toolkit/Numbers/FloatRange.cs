namespace Brevane.Toolkit;

/// <summary>From its start up to, but without, its end.</summary>
public readonly record struct FloatRange(float Start, float End)
{
    public bool InRange(float value) => Start <= value && value < End;
}
