/*
 * Advances the item quests when a quest item is taken, and notes the use in the run's statistics.
 */
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Quests;

internal sealed class FindQuestItemsGoalSystem(
    QuestProgressService quests, IDungeonSegmentStatisticsProvider statistics, SignalBus signals) : IDisposable
{
    private readonly IDisposable _subscription = signals.SubscribeRx<TakeQuestItemSignal>(taken =>
    {
        // A task that accepts any item matches at once, otherwise the ids must agree; the
        // statistics then go up once for each count returned.
        var counted = quests.Advance<FindQuestItemsGoalParameters>((task, goal) => task.Any || goal.Target?.Id == taken.ItemId);
        for (; counted > 0; counted--) statistics.OnUseQuestItem();
    });

    public void Dispose() => _subscription.Dispose();
}
