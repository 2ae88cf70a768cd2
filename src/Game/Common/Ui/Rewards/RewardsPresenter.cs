using Brevane.Tarnwick.Loot;

namespace Brevane.Tarnwick.Ui;

/// <summary>Fills a list with what a reward holds.</summary>
internal interface IRewardsPresenter
{
    /// <param name="multiplier">Of what can be counted.</param>
    void Present(IEnumerable<IRewardLootInfo> rewardLoot, SceneObject list, float multiplier = 1);
}

internal sealed class RewardsPresenter(RewardItemFillService lines) : IRewardsPresenter
{
    public void Present(IEnumerable<IRewardLootInfo> rewardLoot, SceneObject list, float multiplier = 1)
    {
        foreach (var reward in rewardLoot)
            if (reward is not IRewardModelLootInfo { Quantity: 0 }) lines.Fill(list.Create<RewardItem>(RewardItem.Template), reward, multiplier);
    }
}
