using Brevane.Tarnwick.Data.Models.Quests;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Quests;

/// <summary>A quest that the player has, with its progress.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class QuestInfo
{
    [JsonConstructor]
    public QuestInfo()
    {
    }

    public QuestInfo(IQuestModel model)
    {
        (Id, IdModel, QuestModel) = (model.Id, model.Id, model);
        Goals = [.. model.Goals.Select(goal => new GoalInfo { Id = $"{model.Id}.{goal.Step}", TargetAmount = goal.TargetAmount })];
    }

    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public string? IdModel { get; set; }

    [JsonProperty]
    public List<GoalInfo> Goals { get; set; } = [];

    [JsonProperty]
    public int CurrentGoalIndex { get; set; }

    public IQuestModel? QuestModel { get; set; }

    public bool IsComplete => CurrentGoalIndex == Goals.Count - 1 && CurrentGoal is { IsComplete: true };

    public GoalInfo? CurrentGoal => Goals.ElementAtOrDefault(CurrentGoalIndex);

    /// <summary>What is to be done for the present goal.</summary>
    public IGoalModelParameters? CurrentTask => QuestModel?.Goals.ElementAtOrDefault(CurrentGoalIndex)?.GoalParameters;
}
