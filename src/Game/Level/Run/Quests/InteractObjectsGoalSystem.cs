/*
 * Advances the quests about objects when one is used or destroyed, and adds what was counted to
 * the run's statistics.
 */
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Quests;

internal sealed class InteractObjectsGoalSystem(
    QuestProgressService quests, IDungeonSegmentStatisticsProvider statistics, SignalBus signals) : IDisposable
{
    private readonly IDisposable _subscription = signals.SubscribeRx<InteractQuestObjectSignal>(used =>
    {
        // Destroying counts only for tasks that need it, and plain use only for those that do not;
        // even a task that accepts any object must pass this first.
        var counted = quests.Advance<InteractObjectsGoalParameters>((task, goal) =>
            used.IsDestroyed == task.NeedDestroy && (task.Any || goal.Target?.Id == used.ObjectId));
        for (; counted > 0; counted--) statistics.OnUseQuestItem();
    });

    public void Dispose() => _subscription.Dispose();
}
