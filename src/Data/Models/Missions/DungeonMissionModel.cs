namespace Brevane.Tarnwick.Data.Models.Missions;

public interface IDungeonMissionModel : IIdHolder<string>
{
    string IconName { get; }
    bool IsNeedComplete { get; }
    string MainQuestId { get; }
    IReadOnlyList<string> EnvironmentIds { get; }
    DungeonMissionType DungeonMissionType { get; }

    /// <summary>Ids of segments, of which one is drawn.</summary>
    IReadOnlyList<string> LocationPatternPool { get; }

    string AdditionalDifficultyId { get; }
}

/// <summary>A run: an assignment, or what lies behind a mission of the story.</summary>
public sealed record DungeonMissionModel : IDungeonMissionModel
{
    public string Id { get; init; } = "";
    public string IconName { get; init; } = "";
    public bool IsNeedComplete { get; init; }
    public string MainQuestId { get; init; } = "";
    public IReadOnlyList<string> EnvironmentIds { get; init; } = [];
    public DungeonMissionType DungeonMissionType { get; init; }
    public IReadOnlyList<string> LocationPatternPool { get; init; } = [];
    public string AdditionalDifficultyId { get; init; } = "";
}
