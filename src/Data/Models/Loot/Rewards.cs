/*
 * Wraps the things a player can receive so that they can all be handled as ILootRewardModel. Most
 * wrappers take their id from what they hold, while currency is given one and equipment may build
 * its own. Code that needs the content has to test for the concrete interface, since the shared
 * one offers only the id.
 */
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot.Lootboxes;

namespace Brevane.Tarnwick.Data.Models.Loot;

public interface ICurrencyModel : ILootRewardModel
{
    CurrencyType CurrencyType { get; }

    /// <summary>Whoever has made the model may change it. The hub's shop writes the prices of gold here.</summary>
    uint Quantity { get; set; }
}

public interface IConsumableRewardModel : ILootRewardModel
{
    IConsumableItemModel ConsumableItemModel { get; }
}

public interface IGachaRewardModel : ILootRewardModel
{
    QualityType Quality { get; }
    IEquipmentBalanceModel? EquipmentBalanceModel { get; }
}

public interface IHeroRewardModel : ILootRewardModel
{
    IHeroLootModel HeroLootModel { get; }
}

public interface IModeRewardModel : ILootRewardModel
{
    IModeLootModel ModeLootModel { get; }
}

public interface ILootboxRewardModel : ILootRewardModel
{
    ILootboxModel LootboxModel { get; }
}

public sealed record CurrencyModel(string Id, CurrencyType CurrencyType, uint Quantity = 0) : ICurrencyModel
{
    /// <summary>
    /// The initializer carries the constructor argument over; without it the argument would be
    /// lost. The setter also changes equality and hash code, so a model must not be altered while
    /// it is a key in a hash table.
    /// </summary>
    public uint Quantity { get; set; } = Quantity;
}

public sealed record ConsumableRewardModel(IConsumableItemModel ConsumableItemModel) : IConsumableRewardModel
{
    public string Id => ConsumableItemModel.Id;
}

/// <summary>A piece of equipment.</summary>
public sealed record GachaRewardModel(string Id, QualityType Quality) : IGachaRewardModel
{
    /// <summary>
    /// Builds the id from the row, so equipment "sword" of rank 2 and level 5 becomes "sword.2.5".
    /// Quality stays None on this path.
    /// </summary>
    public GachaRewardModel(IEquipmentBalanceModel equipment) : this($"{equipment.Id}.{equipment.Rank}.{equipment.Lvl}", QualityType.None) =>
        EquipmentBalanceModel = equipment;

    /// <summary>
    /// Null when the reward was made from an id and a quality alone, so check it before use.
    /// </summary>
    public IEquipmentBalanceModel? EquipmentBalanceModel { get; }
}

public sealed record HeroRewardModel(IHeroLootModel HeroLootModel) : IHeroRewardModel
{
    /// <summary>
    /// The id of the hero, not the id of the loot entry that names him.
    /// </summary>
    public string Id => HeroLootModel.HeroId;
}

public sealed record ModeRewardModel(IModeLootModel ModeLootModel) : IModeRewardModel
{
    public string Id => ModeLootModel.ModeId;
}

public sealed record LootboxRewardModel(ILootboxModel LootboxModel) : ILootboxRewardModel
{
    public string Id => LootboxModel.Id;
}
