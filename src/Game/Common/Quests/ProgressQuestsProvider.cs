using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Quests;

/// <summary>The milestones, which take many days.</summary>
internal interface IProgressQuestsProvider : IQuestsProvider
{
    void AddProgressQuest(QuestInfo quest);

    /// <summary>The highest target of this kind that was ever set, also when its reward has been taken.</summary>
    int HighestTarget(string templateId);

    void NoteTarget(string templateId, int target);

    void CompleteProgressQuest(QuestInfo quest);

    /// <returns>The id of the item that was drawn for this quest. Empty if none was.</returns>
    string GetSavedQuestItemIdReward(string questId);

    void AddRewardId(string questId, string itemId);
}

internal sealed class ProgressQuestsProvider(ProgressQuestsSave save) : IProgressQuestsProvider, ISaveProvider
{
    public IReadOnlyList<QuestInfo> Quests => save.ProgressQuests;

    public void AddProgressQuest(QuestInfo quest) => save.ProgressQuests.Add(quest);

    public int HighestTarget(string templateId) => save.HighestTargets.GetValueOrDefault(templateId);

    public void NoteTarget(string templateId, int target) => save.HighestTargets[templateId] = target;

    public void CompleteProgressQuest(QuestInfo quest) => save.ProgressQuests.Remove(quest);

    public string GetSavedQuestItemIdReward(string questId) => save.ProgressQuestsItemRewardMap.GetValueOrDefault(questId, "");

    public void AddRewardId(string questId, string itemId) => save.ProgressQuestsItemRewardMap[questId] = itemId;
}
