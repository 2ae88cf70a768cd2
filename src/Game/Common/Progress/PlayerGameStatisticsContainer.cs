/*
 * Counts attempts per segment index in a dictionary in memory, which this class does not save.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Progress;

/// <summary>What the player has tried since the game was started.</summary>
internal interface IPlayerGameStatisticsContainer : ICrossScenesInstance
{
    void AddAttempt(int segmentIndex);

    int GetSegmentAttemptsAmount(int segmentIndex);
}

internal sealed class PlayerGameStatisticsContainer : IPlayerGameStatisticsContainer
{
    private readonly Dictionary<int, int> _attempts = [];

    public void AddAttempt(int segmentIndex)
    {
        // A negative index is ignored. The first attempt at a segment reads 0 and stores 1, so no
        // entry has to be prepared.
        if (segmentIndex >= 0) _attempts[segmentIndex] = GetSegmentAttemptsAmount(segmentIndex) + 1;
    }

    public int GetSegmentAttemptsAmount(int segmentIndex) => _attempts.GetValueOrDefault(segmentIndex);
}
