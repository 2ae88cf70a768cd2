using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Progress;

namespace Brevane.Tarnwick.Loot;

internal interface IStoryModeMissionLootService
{
    /// <summary>Draws what the story's present mission pays.</summary>
    IReadOnlyList<IRewardModelLootInfo> GetRewardLoot();
}

internal sealed class StoryModeMissionLootService(
    IStoryModeProgressProvider story, ILevelGameEntitiesProvider entities, HeroExperience experience, Random chance) : IStoryModeMissionLootService
{
    private ILevelGameEntities Content => entities.GetLevelGameEntities();

    public IReadOnlyList<IRewardModelLootInfo> GetRewardLoot()
    {
        var mission = Content.StoryModeMissionRewardModels.FirstOrDefault(reward => reward.MissionIndex == story.CurrentMissionIndex);
        if (mission is null) return [];
        return experience.Fit(
        [
            .. from line in mission.MissionReward.OfType<IParameterizedRewardLootModel>()
               let model = ModelOf(line)
               where model is not null
               select new RewardModelLootInfo((uint)Between(line.MinQuantity, line.MaxQuantity), model),
            .. DrawScrolls(mission.RandomScrollsReward, Between(mission.RandomScrollsMinMaxAmount.Min, mission.RandomScrollsMinMaxAmount.Max + 1)),
        ]);
    }

    private ILootRewardModel? ModelOf(IParameterizedRewardLootModel line)
    {
        switch (line)
        {
            case IFixRewardLootModel fix:
                return Content.FindReward(fix);
            case IParameterizedConsumableLootModel consumable:
                var rank = Between(consumable.MinRank, consumable.MaxRank);
                return Content.FindConsumable(item => item.Rank == rank && item.Type == consumable.Type);
            case IParameterizedCurrencyLootModel money:
                var kind = Content.LootModels.OfType<ICurrencyLootModel>().FirstOrDefault(loot => loot.Type == money.Type);
                return kind is null ? null : new CurrencyModel(kind.Id, kind.Type);
            default:
                return null;
        }
    }

    private IEnumerable<RewardModelLootInfo> DrawScrolls(IReadOnlyList<ILootRewardModel> kinds, int amount)
    {
        IConsumableItemModel[] pool =
        [
            .. from kind in kinds.OfType<IParameterizedConsumableLootModel>()
               let rank = Between(kind.MinRank, kind.MaxRank)
               from item in Content.ConsumableItemModels
               where item.Rank == rank && item.Type == kind.Type
               select item,
        ];
        if (pool.Length == 0) return [];
        return Enumerable.Range(0, amount).Select(_ => pool.RandomElement(chance)).GroupBy(item => item.Id)
            .Select(group => new RewardModelLootInfo((uint)group.Count(), new ConsumableRewardModel(group.First())));
    }

    /// <summary>The highest is not drawn, unless it is the lowest too.</summary>
    private int Between(int least, int most) => most <= least ? least : chance.Next(least, most);
}
