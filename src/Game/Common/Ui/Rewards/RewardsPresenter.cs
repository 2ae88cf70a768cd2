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
            if (reward is not IRewardModelLootInfo { Quantity: 0 }) Add(reward, list, multiplier);
    }

    private void Add(IRewardLootInfo reward, SceneObject list, float multiplier)
    {
        var line = list.Create<RewardItem>(RewardItem.Template);
        lines.Fill(line, reward, multiplier);
        if (reward.NameKey() is { } name) line.SetTitle(name);
    }
}
