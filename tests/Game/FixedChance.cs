using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests;

/// <summary>Chance that falls out the same way in each run of a test.</summary>
internal sealed class FixedChance : IRandomProvider
{
    private uint _given;

    public Random SystemRandom { get; } = new(1);

    public RandomState GetEcsRandom() => new(++_given);
}
