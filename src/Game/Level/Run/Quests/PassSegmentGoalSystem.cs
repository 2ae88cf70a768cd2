using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Quests;

/// <summary>Counts runs that are won: those since a quest began, or all that there ever were.</summary>
internal sealed class PassSegmentGoalSystem(QuestProgressService quests, IStatisticProvider statistics, SignalBus signals) : IDisposable
{
    private readonly IDisposable _subscription = signals.SubscribeRx<EndSegmentSignal>(() =>
    {
        quests.Advance<PassSegmentGoalParameters>((task, _) => task.Any);
        quests.Set<PassSegmentGoalParameters>((task, goal) => task.Any ? goal.CurrentAmount : Math.Min(statistics.DungeonPasses + 1, goal.TargetAmount));
    });

    public void Dispose() => _subscription.Dispose();
}
