using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Gifts;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Quests;

internal sealed class EnhanceItemGoalSystem(QuestProgressService quests, SignalBus signals)
    : SignalsGoalSystem<EnhanceItemSignal, EnhanceGoalParameters>(quests, signals);

internal sealed class OpenShopChestGoalSystem(QuestProgressService quests, SignalBus signals)
    : SignalsGoalSystem<OpenShopChestSignal, OpenShopChestGoalParameters>(quests, signals);

/// <summary>
/// The gift of the day is taken once none waits. Its day may begin at another hour than that of the tasks, so whoever comes to the hub, or stays there, may
/// have it before its task is there, and cannot take it again.
/// </summary>
internal sealed class TakeDailyRewardGoalSystem : ITimerSlowUpdateObserver, IDisposable
{
    private readonly QuestProgressService _quests;
    private readonly IDailyRewardProvider _gifts;
    private readonly IDisposable[] _subscriptions;

    public TakeDailyRewardGoalSystem(QuestProgressService quests, IDailyRewardProvider gifts, SignalBus signals)
    {
        (_quests, _gifts) = (quests, gifts);
        _subscriptions = [signals.SubscribeRx<HubStartSignal>(Look), signals.SubscribeRx<TakeDailyRewardSignal>(Look)];
    }

    public bool CheckInvokeCondition() => true;

    public void InvokeConnectable(bool isConnectable) => Look();

    public void Dispose()
    {
        foreach (var subscription in _subscriptions) subscription.Dispose();
    }

    private void Look()
    {
        if (!_gifts.HaveReadyToClaimRewards) _quests.Set<TakeDailyRewardGoalParameters>((_, goal) => goal.TargetAmount);
    }
}

/// <summary>The day's main quest is as far as there are cups.</summary>
internal sealed class DailyQuestsCupsGoalSystem(QuestProgressService quests, IDailyCupProvider cups, SignalBus signals) : IDisposable
{
    private readonly IDisposable _subscription =
        signals.SubscribeRx<TakeCurrencySignal>(() => quests.Set<DailyQuestsCupGoalParameters>((_, _) => (int)cups.Quantity));

    public void Dispose() => _subscription.Dispose();
}

internal sealed class PlayerLvlUpGoalSystem(QuestProgressService quests, HeroesSaveContainer heroes, SignalBus signals) : IDisposable
{
    private readonly IDisposable _subscription = signals.SubscribeRx<HeroLvlUpSignal>(() =>
    {
        quests.Advance<PlayerLvlUpGoalParameters>((task, _) => task.Any);
        quests.Set<PlayerLvlUpGoalParameters>((task, goal) => task.Any ? goal.CurrentAmount : Math.Min(heroes.HighestLevel, goal.TargetAmount));
    });

    public void Dispose() => _subscription.Dispose();
}
