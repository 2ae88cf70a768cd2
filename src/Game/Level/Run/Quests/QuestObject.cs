namespace Brevane.Tarnwick.Quests;

/// <summary>A thing that the quest wants, which is used once.</summary>
internal abstract class QuestObject : SceneComponent, IQuestInteractiveObjectState
{
    /// <summary>Told once, with the signal for all who count.</summary>
    public event Action<object>? Used;

    public bool IsUsed { get; private set; }

    /// <summary>It was used before the run was left.</summary>
    public virtual void ShowUsed() => IsUsed = true;

    protected void Finish(object signal)
    {
        if (IsUsed) return;
        IsUsed = true;
        Used?.Invoke(signal);
    }
}
