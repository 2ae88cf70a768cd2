/*
 * Finishes a daily quest or the day's main quest: the quest is marked complete, its loot is given,
 * the claim is logged, and only then are the signals fired, so that listeners find the new state.
 * An ordinary quest's loot is taken directly, while the main quest's goes through the reward
 * popup.
 */
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Quests;

internal interface IDailyQuestCompleteService
{
    /// <summary>Pays a quest of the day, which is then gone.</summary>
    void CompleteDailyQuest(QuestInfo questInfo);

    /// <summary>Takes the cups for the main quest, and shows what they have brought.</summary>
    void CompleteMainDailyQuest(QuestInfo questInfo);
}

internal sealed class DailyQuestCompleteService(
    IDailyQuestsProvider quests, ILootProvider tables, ILootService loot, IPlayerLootTakeService taking, IRewardPopupPresenter rewardPopup,
    IDailyCupProvider cups, HubAnalyticsLogger records, SignalBus signals) : IDailyQuestCompleteService
{
    public void CompleteDailyQuest(QuestInfo questInfo)
    {
        quests.CompleteDailyQuest(questInfo);
        taking.TakeLoot(RewardOf(questInfo), LootSources.DailyQuest);
        records.TakeRewardDailyQuest(questInfo.Id!);
        Tell();
    }

    public void CompleteMainDailyQuest(QuestInfo questInfo)
    {
        // The cups are spent before the reward is given, so cups that came with the reward would
        // not be wiped.
        cups.Quantity = 0;
        quests.CompleteDailyQuest(questInfo);
        rewardPopup.PresentAndTake(RewardOf(questInfo));
        records.DailyMissionRewardAll();
        Tell();
    }

    /// <summary>
    /// The quest must have a model here, or this throws.
    /// </summary>
    private IReadOnlyList<IRewardModelLootInfo> RewardOf(QuestInfo quest) => loot.GetLootReward(tables.GetLoot(quest.QuestModel!.LootId));

    private void Tell()
    {
        signals.Fire(UpdateSaveSignal.Defer);
        signals.Fire(new CompleteDailyQuestSignal());
    }
}
