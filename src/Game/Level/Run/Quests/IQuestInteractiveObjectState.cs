namespace Brevane.Tarnwick.Quests;

/// <summary>A thing in a room that the quest wants. The floor's gate stays dark until it is used.</summary>
internal interface IQuestInteractiveObjectState
{
    bool IsUsed { get; }
}
