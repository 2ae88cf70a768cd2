using Newtonsoft.Json;

namespace Brevane.Tarnwick.Quests;

/// <summary>A quest that the player has, with its progress.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class QuestInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public string? IdModel { get; set; }

    [JsonProperty]
    public List<GoalInfo> Goals { get; set; } = [];

    [JsonProperty]
    public int CurrentGoalIndex { get; set; }

    public GoalInfo? CurrentGoal => Goals.ElementAtOrDefault(CurrentGoalIndex);

    public bool IsComplete => Goals.Count > 0 && Goals.All(goal => goal.CurrentAmount >= goal.TargetAmount);
}
