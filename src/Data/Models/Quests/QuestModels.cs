namespace Brevane.Tarnwick.Data.Models.Quests;

public interface IQuestModel : IIdHolder<string>
{
    IReadOnlyList<IGoalModel> Goals { get; }

    /// <summary>The loot table that the quest pays.</summary>
    string LootId { get; }
}

public interface IDailyQuestModel : IQuestModel
{
    /// <summary>Takes part in the draw of each day.</summary>
    bool InRotation { get; }

    bool IsShow { get; }
}

/// <summary>The quest of an assignment or of a mission.</summary>
public interface IDungeonMissionQuestModel : IQuestModel;

public abstract record QuestModel : IQuestModel
{
    public string Id { get; init; } = "";
    public IReadOnlyList<IGoalModel> Goals { get; init; } = [];
    public string LootId { get; init; } = "";
}

public sealed record DailyQuestModel : QuestModel, IDailyQuestModel
{
    public bool InRotation { get; init; }
    public bool IsShow { get; init; }
}

public sealed record DungeonMissionQuestModel : QuestModel, IDungeonMissionQuestModel;
