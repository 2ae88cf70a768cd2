/*
 * Hands out the rewards of an act's progress. Take claims those that are ready, and PayDebts
 * strikes off those still owed from earlier acts. Both turn each reward into a line with an amount
 * through Draw and pass the lines to Give. Give shows ordinary loot in one popup and opens chests
 * by kind.
 */
using Brevane.Tarnwick.Chests;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Loot.Lootboxes;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Hub;

/// <summary>Gives what the player has earned along the way of an act.</summary>
internal sealed class ActRewards(
    IStoryModeProgressProvider progress, IGeneralGameEntitiesProvider entities, IRewardPopupPresenter rewardPopup,
    OwedRewardsSave owed, IOpenChestPopupPresenter chests, ITutorialSystem tutorials, Random chance)
{
    /// <summary>None where the reward is of a kind that cannot be given yet.</summary>
    public ILootRewardModel? Find(IStoryModeProgressRewardModel reward) => entities.GetGeneralsGameEntities().FindReward(reward.LootModel);

    /// <summary>
    /// Find belongs to the test, so that Take does not claim a reward that it could not give.
    /// </summary>
    public bool IsReady(IStoryModeProgressRewardModel reward) =>
        !progress.IsClaimed(reward.Id) && progress.CanClaimReward(reward.Id) && Find(reward) is not null;

    /// <summary>
    /// What is not equipment must be a fixed reward whose LootId is among the loot models, or this
    /// throws.
    /// </summary>
    public string IconOf(IStoryModeProgressRewardModel reward) => Find(reward) is IEquipmentBalanceModel equipment
        ? ItemIcons.AddressOf(equipment)
        : ItemIcons.AddressOf(entities.GetGeneralsGameEntities().LootModels.First(loot => loot.Id == ((IFixRewardLootModel)reward.LootModel).LootId).Icon);

    /// <summary>Gives the player those that are ready, and shows them.</summary>
    public void Take(IEnumerable<IStoryModeProgressRewardModel> rewards) =>
        Give([.. rewards.Where(reward => IsReady(reward) && progress.TryClaimReward(reward.Id)).Select(Draw)]);

    /// <summary>Gives the player what earlier acts still owe, as far as it can be given by now, and shows it.</summary>
    public void PayDebts()
    {
        // Sorted out before anything is struck off, so a reward that cannot be found yet stays
        // owed.
        var payable = entities.GetGeneralsGameEntities().StoryModeProgressRewardModels.Where(reward => Find(reward) is not null).ToArray();
        // Remove is true only for an id that was owed, so it both picks the reward and keeps it
        // from being paid twice.
        Give([.. payable.Where(reward => owed.RewardIds.Remove(reward.Id)).Select(Draw)]);
    }

    /// <summary>
    /// Both callers have checked that Find gives something, so its result is not null here.
    /// </summary>
    private RewardModelLootInfo Draw(IStoryModeProgressRewardModel reward)
    {
        var line = (IParameterizedRewardLootModel)reward.LootModel;
        return new((uint)(line.MaxQuantity > line.MinQuantity ? chance.Next(line.MinQuantity, line.MaxQuantity) : line.MinQuantity), Find(reward)!);
    }

    private void Give(IReadOnlyCollection<RewardModelLootInfo> taken)
    {
        // Without this check, the tutorials would hear of a reward screen though nothing was
        // taken.
        if (taken.Count > 0) tutorials.ScreenOpened("RewardScreen");
        RewardModelLootInfo[] others = [.. taken.Where(line => line.LootRewardModel is not ILootboxRewardModel)];
        if (others.Length > 0) rewardPopup.PresentAndTake(others);
        // Chests of the same model are opened together: lines of 2 and 3 make one opening of 5.
        foreach (var alike in taken.Except(others).GroupBy(line => ((ILootboxRewardModel)line.LootRewardModel).LootboxModel))
            Open(alike.Key, (int)alike.Sum(line => line.Quantity));
    }

    private void Open(ILootboxModel model, int quantity)
    {
        var chest = new TimeLootBoxInfo { Id = model.Id, TimeLootBoxType = model.Type, LootId = model.LootPoolId };
        // A tutorial chest is aimed at by its id, without a pool or a quantity; the others take
        // the pool of their type.
        if (model.Type == TimeLootBoxType.Tutorial) chests.PresentOpenChestPopup(chest, targetById: true);
        else chests.PresentOpenChestPopup(chest, model.Type.Pool(), quantity);
    }
}
