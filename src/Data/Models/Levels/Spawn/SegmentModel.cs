/*
 * Describes a run as an ordered list of floors with a duration and a flag.
 */
namespace Brevane.Tarnwick.Data.Models.Levels.Spawn;

/// <summary>
/// There is no None here: Short is the zero value, so a segment that sets no duration counts as
/// Short.
/// </summary>
public enum SegmentDuration { Short, Middle, Long }

public interface ISegmentSpawnModel : IIdHolder<string>
{
    bool IsIssuance { get; }
    IReadOnlyList<IFloorModel> Floors { get; }
    SegmentDuration Duration { get; }
}

/// <summary>A run as its floors, one after the other.</summary>
public sealed record SegmentModel : ISegmentSpawnModel
{
    public string Id { get; init; } = "";
    public bool IsIssuance { get; init; }
    public SegmentDuration Duration { get; init; }
    public IReadOnlyList<IFloorModel> Floors { get; init; } = [];
}
