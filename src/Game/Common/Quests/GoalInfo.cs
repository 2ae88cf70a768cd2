using System.Globalization;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Quests;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Brevane.Tarnwick.Quests;

/// <summary>One thing that a quest wants, and how much of it is done.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class GoalInfo
{
    private const string SearchItem = "_targetSearchItemId", InteractItem = "_targetInteractItemId";

    public GoalInfo()
    {
    }

    public GoalInfo(IGoalModel model, Random chance)
    {
        (Id, TargetAmount, Task) = ($"{model.ParentQuest}.{model.Step}", model.TargetAmount, model.GoalParameters);
        if (Choices.Count > 0) Target = Choices.RandomElement(chance);
    }

    [JsonProperty]
    public string? Id { get; set; }

    /// <summary>Set by itself it may go beyond the target, and nobody is told.</summary>
    [JsonProperty]
    public int CurrentAmount { get; set; }

    [JsonProperty]
    public int TargetAmount { get; set; }

    public bool IsComplete => CurrentAmount >= TargetAmount;

    /// <summary>Its class says what there is to do.</summary>
    public IGoalModelParameters? Task { get; }

    /// <summary>The thing to be found or used, drawn among those that the task allows.</summary>
    public IIdHolder<string>? Target { get; private set; }

    public QuestInfo? ParentQuest { get; set; }

    [JsonProperty(SearchItem)]
    private string? SearchItemId => (Target as IQuestSearchTarget)?.Id;

    [JsonProperty(InteractItem)]
    private string? InteractItemId => (Target as IQuestInteractiveObjectModel)?.Id;

    private IReadOnlyList<IIdHolder<string>> Choices => Task switch
    {
        FindQuestItemsGoalParameters search => search.QuestSearchTargets,
        InteractObjectsGoalParameters use => use.QuestInteractiveObjects,
        _ => [],
    };

    public void IncrementCurrentAmount()
    {
        CurrentAmount = Math.Min(TargetAmount, CurrentAmount + 1);
        ParentQuest?.GoalProgressChangeHandler();
    }

    public string ProgressText() => $"{Math.Min(CurrentAmount, TargetAmount)} / {TargetAmount}";

    /// <summary>Puts into a text what it leaves open: whom or what this goal is about.</summary>
    public string FillDescription(string description, ILocalizationProvider texts) => Task switch
    {
        KillTargetEnemyGoalParameters { TargetEnemyId: { Length: > 0 } enemy } => Fill(description, texts.Get(enemy + ".name")),
        _ when Target is { } thing => Fill(description, Fill(texts.Get(thing.Id + ".wanted"), TargetAmount)),
        _ => description,
    };

    /// <summary>Takes over the progress of a saved goal, and its thing if there still is such a one.</summary>
    public void ApplySave(JObject save)
    {
        (CurrentAmount, TargetAmount) = ((int?)save[nameof(CurrentAmount)] ?? 0, (int?)save[nameof(TargetAmount)] ?? 0);
        var target = (string?)save[SearchItem] ?? (string?)save[InteractItem];
        Target = Choices.FirstOrDefault(thing => thing.Id == target) ?? Target;
    }

    private static string Fill(string text, object part) => string.Format(CultureInfo.InvariantCulture, text, part);
}
