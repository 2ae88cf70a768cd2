namespace Brevane.Toolkit;

/// <summary>A small generator that is a plain value: whoever copies it draws the same numbers again.</summary>
public struct RandomState(uint seed)
{
    private uint _state = Advance(seed);

    public readonly uint State => _state;

    public uint Next()
    {
        var drawn = _state;
        _state = Advance(_state);
        return drawn;
    }

    /// <summary>At least the least, and below the bound.</summary>
    public int NextInt(int least, int bound) => least + (int)((ulong)Next() * (uint)(bound - least) >> 32);

    public float NextFloat(float least = 0, float bound = 1) =>
        least + (bound - least) * (BitConverter.UInt32BitsToSingle(0x3F800000 | Next() >> 9) - 1);

    private static uint Advance(uint state)
    {
        state ^= state << 13;
        state ^= state >> 17;
        return state ^ state << 5;
    }
}
