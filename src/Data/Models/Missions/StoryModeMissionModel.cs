namespace Brevane.Tarnwick.Data.Models.Missions;

public interface IStoryModeMissionModel : IIdHolder<string>
{
    int MissionIndex { get; }
    int Act { get; }
    string LevelModelId { get; }

    /// <summary>The level of the dungeon.</summary>
    int DifficultyLevel { get; }

    /// <summary>The level of the assignments that are offered meanwhile.</summary>
    int QuestModeDifficulty { get; }

    /// <summary>The story's progress once it is reached.</summary>
    int Progress { get; }

    HeroClass RequiredHero { get; }
    string EnvironmentId { get; }

    /// <summary>Decides which kinds of enemies come.</summary>
    MissionDifficulty Difficulty { get; }
}

public sealed record StoryModeMissionModel : IStoryModeMissionModel
{
    public string Id { get; init; } = "";
    public int MissionIndex { get; init; }
    public int Act { get; init; }
    public string LevelModelId { get; init; } = "";
    public int DifficultyLevel { get; init; }
    public int QuestModeDifficulty { get; init; }
    public int Progress { get; init; }
    public HeroClass RequiredHero { get; init; }
    public string EnvironmentId { get; init; } = "";
    public MissionDifficulty Difficulty { get; init; }
}
