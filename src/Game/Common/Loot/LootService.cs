using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;

namespace Brevane.Tarnwick.Loot;

/// <summary>Draws what loot tables pay. Equipment has a line for each piece.</summary>
internal interface ILootService
{
    /// <param name="targetById">Gives the very equipment that the table names, not any of its quality.</param>
    IReadOnlyList<IRewardModelLootInfo> GetLootReward(ILootModel? lootModel, bool targetById = false);

    /// <summary>Draws from all tables, and puts together what is of one kind.</summary>
    IReadOnlyList<IRewardModelLootInfo> GetLootReward(IEnumerable<ILootModel?> lootModels);

    IRewardModelLootInfo GetCurrencyLootReward(CurrencyType currencyType, uint quantity);

    IRewardModelLootInfo GetGachaItemLootReward(IEquipmentBalanceModel gachaItemModel);
}

internal sealed class LootService(
    IBaseModelsProvider currencies, IGachaItemModelsProvider equipment, HeroExperience experience, Random chance) : ILootService
{
    public IReadOnlyList<IRewardModelLootInfo> GetLootReward(ILootModel? lootModel, bool targetById = false) =>
        [.. (lootModel?.LootRewards ?? []).SelectMany(entry => Draw(entry, targetById))];

    public IReadOnlyList<IRewardModelLootInfo> GetLootReward(IEnumerable<ILootModel?> lootModels) =>
        lootModels.SelectMany(loot => GetLootReward(loot)).Merge();

    public IRewardModelLootInfo GetCurrencyLootReward(CurrencyType currencyType, uint quantity) =>
        new RewardModelLootInfo(quantity, currencies.GetCurrencyModel(currencyType));

    public IRewardModelLootInfo GetGachaItemLootReward(IEquipmentBalanceModel gachaItemModel) => new RewardModelLootInfo(1, gachaItemModel);

    private IEnumerable<IRewardModelLootInfo> Draw(IParameterizedLootRewardModel entry, bool targetById)
    {
        if (entry.LootRewardModel is not IGachaRewardModel gacha) return [new RewardModelLootInfo(QuantityOf(entry), ForHero(entry.LootRewardModel))];
        var rank = (int)gacha.Quality;
        if (!targetById) return equipment.GetModels((int)QuantityOf(entry), rank).Select(GetGachaItemLootReward);
        return equipment.GetModel(gacha.Id, rank) is { } row ? [GetGachaItemLootReward(row)] : [];
    }

    /// <summary>Experience that is meant for the hero has the colour that his next level asks for.</summary>
    private ILootRewardModel ForHero(ILootRewardModel reward) =>
        reward is IConsumableRewardModel { ConsumableItemModel: { Type: ConsumableType.Experience, Rank: ConsumableItemModel.RankOfHero } }
            ? experience.Wanted ?? reward
            : reward;

    /// <summary>The highest amount hardly ever comes, unless it is the lowest too.</summary>
    private uint QuantityOf(IParameterizedLootRewardModel entry) =>
        entry is IQuantityRewardLootModel range ? range.MinQuantity + (uint)((range.MaxQuantity - range.MinQuantity) * chance.NextDouble()) : 1;
}
