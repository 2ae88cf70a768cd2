using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Loot;

/// <summary>Anything that can be handed out: a line of a reward, a piece of equipment or a stack.</summary>
internal interface IRewardLootInfo;

/// <summary>A line of a reward: what, and how much of it.</summary>
internal interface IRewardModelLootInfo : IRewardLootInfo
{
    string Id { get; }

    uint Quantity { get; set; }

    ILootRewardModel LootRewardModel { get; }
}

internal sealed class RewardModelLootInfo(uint quantity, ILootRewardModel lootRewardModel) : IRewardModelLootInfo
{
    public string Id { get; } = lootRewardModel.Id;

    public uint Quantity { get; set; } = quantity;

    public ILootRewardModel LootRewardModel => lootRewardModel;
}
