using Brevane.Tarnwick.Data.Models.Quests;

namespace Brevane.Tarnwick.Quests;

/// <summary>Counts each signal of one kind for the goals of one kind.</summary>
internal abstract class SignalsGoalSystem<TSignal, TTask>(QuestProgressService quests, SignalBus signals) : IDisposable
    where TSignal : class where TTask : IGoalModelParameters
{
    private readonly IDisposable _subscription = signals.SubscribeRx<TSignal>(() => quests.Advance<TTask>());

    public void Dispose() => _subscription.Dispose();
}
