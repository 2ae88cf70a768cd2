using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Loot;

/// <summary>A line of a reward: what, and how much of it.</summary>
internal interface IRewardLootInfo
{
    uint Quantity { get; set; }

    ILootRewardModel LootRewardModel { get; }
}

internal interface IRewardModelLootInfo : IRewardLootInfo
{
    string Id { get; }
}

internal sealed class RewardModelLootInfo(uint quantity, ILootRewardModel lootRewardModel) : IRewardModelLootInfo
{
    public string Id { get; } = lootRewardModel.Id;

    public uint Quantity { get; set; } = quantity;

    public ILootRewardModel LootRewardModel => lootRewardModel;
}
