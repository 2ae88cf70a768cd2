using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Loot;

/// <summary>Knows which experience the hero who goes on the next run can grow on.</summary>
internal sealed class HeroExperience(IGeneralGameEntitiesProvider entities, HeroesSaveContainer heroes, IStoryModeProgressProvider story)
{
    /// <summary>The colour that his next level asks for.</summary>
    public ConsumableRewardModel? Wanted
    {
        get
        {
            var (content, hero) = (entities.GetGeneralsGameEntities(), heroes.Active);
            var rank = content.RowOf(hero.HeroId, hero.Level + 1)?.Rank ?? 1;
            return content.FindConsumable(item => item.Type == ConsumableType.Experience && item.Rank == rank);
        }
    }

    /// <summary>
    /// A run pays the colour of whoever has come to it with the story. A hero who was left behind gets his own instead, and so does one who has
    /// outgrown the last mission: nobody else would ever pay it.
    /// </summary>
    public IReadOnlyList<IRewardModelLootInfo> Fit(IReadOnlyList<IRewardModelLootInfo> reward)
    {
        int[] ranks = [.. reward.Where(IsExperience).Select(line => line.RankOf())];
        if (ranks.Length == 0 || Wanted is not { ConsumableItemModel.Rank: var rank } own) return reward;
        if (rank >= ranks.Min() && (rank <= ranks.Max() || !story.IsLastMission)) return reward;
        return reward.Select(line => IsExperience(line) ? new RewardModelLootInfo(line.Quantity, own) : line).Merge();
    }

    private static bool IsExperience(IRewardModelLootInfo line) =>
        line.LootRewardModel is IConsumableRewardModel { ConsumableItemModel.Type: ConsumableType.Experience };
}
