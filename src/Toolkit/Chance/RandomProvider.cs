using Brevane.Engine.Loop;

namespace Brevane.Toolkit;

/// <summary>Gives generators whose seeds differ by a prime, so that those made in one moment differ too.</summary>
public sealed class RandomProvider(GameLoop loop, Random random) : IRandomProvider
{
    private static readonly uint[] Primes =
        [2, 3, 5, 7, 11, 13, 17, 19, 23, 29, 31, 37, 41, 43, 47, 53, 59, 61, 67, 71, 73, 79, 83, 89, 97];

    private int _given;

    public Random SystemRandom => random;

    public RandomState GetEcsRandom()
    {
        var seconds = (uint)loop.GameTime.Seconds;
        return new(Primes[_given++ % Primes.Length] * (seconds == 0 ? 1000 : seconds));
    }
}
