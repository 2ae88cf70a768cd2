/*
 * Wraps items and currencies in reward models at run time, for amounts that are known only then.
 * Each call returns a new model and the factory keeps no state, so one instance can serve many
 * callers.
 */
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>Makes rewards that no table has.</summary>
public interface IDataModelFactory
{
    IConsumableRewardModel CreateConsumableModel(IConsumableItemModel consumableItemModel);

    ILootRewardModel CreateCurrencyModel(string id, CurrencyType currencyType, uint quantity);

    IParameterizedLootRewardModel CreateQuantityRewardModel(string id, CurrencyType currencyType, uint minQuantity, uint maxQuantity);

    /// <summary>The gold of a chest in a level.</summary>
    ILootModel GetSoftLootboxReward(int quantity);
}

public sealed class DataModelFactory : IDataModelFactory
{
    public IConsumableRewardModel CreateConsumableModel(IConsumableItemModel consumableItemModel) =>
        new ConsumableRewardModel(consumableItemModel);

    public ILootRewardModel CreateCurrencyModel(string id, CurrencyType currencyType, uint quantity) =>
        new CurrencyModel(id, currencyType, quantity);

    /// <summary>
    /// The range sits in the outer model; the currency inside is made without a quantity.
    /// </summary>
    public IParameterizedLootRewardModel CreateQuantityRewardModel(string id, CurrencyType currencyType, uint minQuantity, uint maxQuantity) =>
        new QuantityRewardLootModel(minQuantity, maxQuantity, new CurrencyModel(id, currencyType));

    /// <summary>
    /// The least and the greatest quantity are the same, so the amount is exact: 50 gives a range
    /// of 50 to 50. The chance is 100.
    /// </summary>
    public ILootModel GetSoftLootboxReward(int quantity) => new LootModel(
        "lootbox.endlevel.loot", 100, [CreateQuantityRewardModel("currency.soft", CurrencyType.SoftMoney, (uint)quantity, (uint)quantity)]);
}
