using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Loot;

/// <summary>What can be said of the lines of any reward.</summary>
internal static class RewardLines
{
    /// <summary>Puts together what is of one kind. Pieces of equipment stay by themselves.</summary>
    public static IReadOnlyList<IRewardModelLootInfo> Merge(this IEnumerable<IRewardModelLootInfo> lines) =>
    [
        .. from line in lines
           group line by line.LootRewardModel is IEquipmentBalanceModel ? (object)line : line.Id into alike
           select new RewardModelLootInfo((uint)alike.Sum(line => line.Quantity), alike.First().LootRewardModel),
    ];

    /// <summary>0 for what has none, as money.</summary>
    public static int RankOf(this IRewardModelLootInfo line) => line.LootRewardModel switch
    {
        IEquipmentBalanceModel equipment => equipment.Rank,
        IConsumableRewardModel consumable => consumable.ConsumableItemModel.Rank,
        IHeroRewardModel => (int)QualityType.Legendary,
        _ => 0,
    };

    /// <summary>What is best has the most: a hero, then equipment before all else, and the higher its rank the more.</summary>
    public static int WorthOf(this IRewardModelLootInfo line) =>
        line.RankOf() + line.LootRewardModel switch { IHeroRewardModel => 2, IEquipmentBalanceModel => 1, _ => 0 } * (int)QualityType.Legendary;
}
