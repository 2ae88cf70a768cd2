using Brevane.Tarnwick.Data.Models.Quests;

namespace Brevane.Tarnwick.Quests;

/// <summary>Counts what happens for all open quests at once: today's, the long ones and that of the run.</summary>
internal sealed class QuestProgressService(IReadOnlyList<IQuestsProvider> providers)
{
    /// <summary>One more for every present goal whose task is a T, and means this.</summary>
    /// <returns>How many goals have counted it.</returns>
    public int Advance<T>(Func<T, GoalInfo, bool>? isMeant = null) where T : IGoalModelParameters
    {
        var counted = 0;
        foreach (var provider in providers)
            foreach (var quest in provider.Quests)
            {
                if (quest.CurrentGoal is not { Task: T task } goal || isMeant?.Invoke(task, goal) == false) continue;
                goal.IncrementCurrentAmount();
                counted++;
            }
        return counted;
    }

    /// <summary>Gives every such goal the amount that it has reached in all.</summary>
    public void Set<T>(Func<T, GoalInfo, int> amountOf) where T : IGoalModelParameters
    {
        foreach (var provider in providers)
            foreach (var quest in provider.Quests)
                if (quest.CurrentGoal is { Task: T task } goal) goal.CurrentAmount = amountOf(task, goal);
    }
}
