namespace Brevane.Toolkit;

/// <summary>Numbers things, from 2 on at first and from 1 on after a reset. Any thread may ask.</summary>
public sealed class IdGenerator
{
    private int _currentId = 1;

    public int NextId() => Interlocked.Increment(ref _currentId);

    public void Reset() => Interlocked.Exchange(ref _currentId, 0);
}
