namespace Brevane.Toolkit;

public interface IRandomProvider
{
    /// <summary>For choices that need not come out the same again.</summary>
    Random SystemRandom { get; }

    /// <summary>A generator of its own for a system or service. No two are alike.</summary>
    RandomState GetEcsRandom();
}
