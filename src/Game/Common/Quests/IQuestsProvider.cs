namespace Brevane.Tarnwick.Quests;

/// <summary>Keeps quests that are open. All that is bound under this contract counts along.</summary>
internal interface IQuestsProvider
{
    IReadOnlyList<QuestInfo> Quests { get; }
}
