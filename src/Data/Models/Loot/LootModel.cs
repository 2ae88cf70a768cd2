namespace Brevane.Tarnwick.Data.Models.Loot;

/// <summary>A loot table.</summary>
public interface ILootModel : IIdHolder<string>
{
    /// <summary>Per cent of the times at which it pays; then it pays every line.</summary>
    float Chance { get; }

    IReadOnlyList<IParameterizedLootRewardModel> LootRewards { get; }
}

public interface IParameterizedLootRewardModel
{
    ILootRewardModel LootRewardModel { get; }
}

public interface IQuantityRewardLootModel : IParameterizedLootRewardModel
{
    uint MinQuantity { get; }
    uint MaxQuantity { get; }
}

public sealed record LootModel(string Id, float Chance, IReadOnlyList<IParameterizedLootRewardModel> LootRewards) : ILootModel;

public sealed record QuantityRewardLootModel(uint MinQuantity, uint MaxQuantity, ILootRewardModel LootRewardModel) : IQuantityRewardLootModel;
