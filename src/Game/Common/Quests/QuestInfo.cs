using Brevane.Tarnwick.Data.Models.Quests;
using Newtonsoft.Json;
using R3;

namespace Brevane.Tarnwick.Quests;

/// <summary>A quest that the player has, with its progress.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class QuestInfo
{
    public QuestInfo()
    {
    }

    /// <param name="chance">Draws what is to be found or used, where the model leaves a choice.</param>
    public QuestInfo(IQuestModel model, Random chance)
    {
        (Id, IdModel, QuestModel) = (model.Id, model.Id, model);
        Goals = [.. model.Goals.Where(goal => goal.GoalParameters is not null).Select(goal => new GoalInfo(goal, chance) { ParentQuest = this })];
    }

    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public string? IdModel { get; set; }

    [JsonProperty]
    public List<GoalInfo> Goals { get; set; } = [];

    [JsonProperty]
    public int CurrentGoalIndex { get; set; }

    public IQuestModel? QuestModel { get; }

    /// <summary>Told each time a goal has counted something.</summary>
    public Subject<bool> UpdatedStream { get; } = new();

    public bool IsComplete => CurrentGoalIndex == Goals.Count - 1 && CurrentGoal is { IsComplete: true };

    public GoalInfo? CurrentGoal => Goals.ElementAtOrDefault(CurrentGoalIndex);

    /// <summary>What is to be done for the present goal.</summary>
    public IGoalModelParameters? CurrentTask => CurrentGoal?.Task;

    public void GoalProgressChangeHandler() => UpdatedStream.OnNext(true);
}
