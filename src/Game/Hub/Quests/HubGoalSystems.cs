using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Quests;

internal sealed class EnhanceItemGoalSystem(QuestProgressService quests, SignalBus signals)
    : SignalsGoalSystem<EnhanceItemSignal, EnhanceGoalParameters>(quests, signals);

internal sealed class OpenShopChestGoalSystem(QuestProgressService quests, SignalBus signals)
    : SignalsGoalSystem<OpenShopChestSignal, OpenShopChestGoalParameters>(quests, signals);

internal sealed class TakeDailyRewardGoalSystem(QuestProgressService quests, SignalBus signals)
    : SignalsGoalSystem<TakeDailyRewardSignal, TakeDailyRewardGoalParameters>(quests, signals);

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
