using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Data.Models.Items;

public interface IItemModel : ILootRewardModel
{
    string IconName { get; }
    string SkillId { get; }
    ItemUsingRule ItemUsingRule { get; }

    /// <summary>Seconds from one use to the next.</summary>
    float Cooldown { get; }
}

/// <summary>Something with a skill that the hero carries and uses in a run.</summary>
public sealed record ItemModel(string Id, string IconName, string SkillId, ItemUsingRule ItemUsingRule, float Cooldown) : IItemModel;
