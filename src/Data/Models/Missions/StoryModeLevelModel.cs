namespace Brevane.Tarnwick.Data.Models.Missions;

public interface IStoryModeLevelModel : IIdHolder<string>
{
    /// <summary>Ids of the runs, of which one is drawn.</summary>
    IReadOnlyList<string> DungeonMissionPool { get; }

    int ProgressPoints { get; }
}

public sealed record StoryModeLevelModel : IStoryModeLevelModel
{
    public string Id { get; init; } = "";
    public IReadOnlyList<string> DungeonMissionPool { get; init; } = [];
    public int ProgressPoints { get; init; }
}
