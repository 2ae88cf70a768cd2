/*
 * Carries conditions on the last run's end and on the player's progress for a tutorial in the hub.
 * It only holds them; the check is up to whoever starts the tutorial.
 */
using Brevane.Tarnwick.Data.Models.Tutorials;

namespace Brevane.Tarnwick.Data;

public interface IHubStartParameters : ITutorialTriggerParameters
{
    /// <summary>How the last run must have ended; None for any end.</summary>
    EndSegmentWay EndSegmentWay { get; }

    int MinActIndex { get; }
    int MinMissionIndex { get; }
    bool OnActCompleted { get; }
}

public sealed record HubStartParameters : IHubStartParameters
{
    public EndSegmentWay EndSegmentWay { get; init; }
    /// <summary>
    /// Left unset, both minimums are 0, which any index from 0 up meets.
    /// </summary>
    public int MinActIndex { get; init; }
    public int MinMissionIndex { get; init; }
    public bool OnActCompleted { get; init; }
}
