/*
 * Lists the milestones and pays them out. Fill and Claim both ask the reward service for the loot,
 * which remembers a drawn item, so the player gets the one he was shown. A claim hands the
 * completion of the quest to the popup's Take together with the loot, then logs it and redraws the
 * list.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Quests;

/// <summary>The milestones, each with its crystals and perhaps an item.</summary>
[Screen("15-tasks-progress")]
internal sealed class ProgressQuestsPage(
    IDailyQuestsProvider daily, IProgressQuestsProvider progress, IProgressQuestsService service, IProgressQuestsRewardService rewards,
    IRewardPopupPresenter popup, IUiNotificationsProvider notifications, HubAnalyticsLogger records, SignalBus signals)
    : TasksPage(daily, progress, notifications, signals)
{
    public override void Refresh()
    {
        base.Refresh();
        List(Progress.Quests, Fill, Claim);
    }

    private void Fill(QuestInfo quest, Piece panel)
    {
        // The item is emptied first, because the loop sets it only when equipment is among the
        // loot.
        panel.Set("args", new[] { $"{quest.CurrentGoal!.TargetAmount}" }).Set("item", null);
        foreach (var line in rewards.GetQuestLoot(quest))
        {
            var isItem = line.LootRewardModel is IEquipmentBalanceModel;
            // Equipment fills the item slot with its icon and quality, while all else is written
            // as an amount.
            if (line.LootRewardModel is IEquipmentBalanceModel item) panel.Set("item", ItemIcons.AddressOf(item)).Set("quality", Qualities.Of(item.Rank).Key);
            else panel.Set("amount", $"{line.Quantity}");
            panel.SceneObject.FindChild(isItem ? "GachaSlot" : "QuestRewardPanel")!.Name(line.LootRewardModel.NameKey());
        }
    }

    private void Claim(QuestInfo quest)
    {
        // Read before the quest is completed, and used for both taking and presenting, so that the
        // two agree.
        var reward = rewards.GetQuestLoot(quest);
        popup.Take(reward, () =>
        {
            Progress.CompleteProgressQuest(quest);
            service.UpdateProgressQuests();
        }, LootSources.ProgressQuest);
        records.ProgressMissionReward(quest.Id!);
        // Crystals are seen to land in their purse, while an item would be gone into the bag.
        if (reward.Any(line => line.LootRewardModel is IEquipmentBalanceModel)) popup.Present(reward);
        Refresh();
    }
}
