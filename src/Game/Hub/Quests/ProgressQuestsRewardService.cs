/*
 * Works out what a milestone pays, from the kind of its task. Runs give an item and hard money,
 * both scaled by the number of runs, and hero levels give a fixed loot table. The item is drawn on
 * first request and its id saved with the quest, so a mere look at the rewards can change the
 * save.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Quests;

internal interface IProgressQuestsRewardService
{
    /// <summary>What a milestone pays. An item among it is drawn once, and stays the same.</summary>
    IReadOnlyList<IRewardModelLootInfo> GetQuestLoot(QuestInfo questInfo);
}

internal sealed class ProgressQuestsRewardService(
    IProgressQuestsProvider quests, ILootProvider tables, ILootService loot, IGachaItemModelsProvider equipment, SignalBus signals)
    : IProgressQuestsRewardService
{
    private const int HardFactor = 10;
    private const string LvlUpHardLoot = "progress.quest.player.lvl.up";

    /// <summary>
    /// A goal of 15 runs pays an item of rank 3 and 15 * 10 = 150 hard money. If no item can be
    /// found, the list is empty and the money is left out too.
    /// </summary>
    public IReadOnlyList<IRewardModelLootInfo> GetQuestLoot(QuestInfo questInfo) => questInfo switch
    {
        { CurrentTask: PassSegmentGoalParameters, CurrentGoal.TargetAmount: var runs } => ItemOf(questInfo.Id!, runs) is { } item
            ? [loot.GetGachaItemLootReward(item), loot.GetCurrencyLootReward(CurrencyType.HardMoney, (uint)(runs * HardFactor))]
            : [],
        { CurrentTask: PlayerLvlUpGoalParameters } => loot.GetLootReward(tables.GetLoot(LvlUpHardLoot)),
        _ => [],
    };

    /// <summary>
    /// The first arm that fits wins, so the limits must stay in falling order.
    /// </summary>
    private static int RankFor(int runs) => runs switch { >= 25 => 4, >= 15 => 3, >= 7 => 2, _ => 1 };

    /// <summary>If an update took away the one that was drawn, there is another.</summary>
    private IEquipmentBalanceModel? ItemOf(string questId, int runs)
    {
        if (equipment.GetModel(quests.GetSavedQuestItemIdReward(questId), RankFor(runs)) is { } saved) return saved;
        if (equipment.GetModels(1, RankFor(runs)).FirstOrDefault() is not { } drawn) return null;
        // Without the saved id, the next call would draw again and might show another item.
        quests.AddRewardId(questId, drawn.Id);
        signals.Fire(UpdateSaveSignal.Defer);
        return drawn;
    }
}
