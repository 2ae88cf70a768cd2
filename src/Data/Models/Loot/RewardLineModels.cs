/*
 * Describes reward lines that give a range of quantities instead of a finished reward. A fixed
 * line names its loot by LootId and has one rank, while the currency, consumable and equipment
 * lines describe what is wanted by type and, for the last two, by a range of ranks. All of them
 * share the id and the quantity bounds of the abstract record.
 */
using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Data.Models.Loot;

/// <summary>One line of a reward.</summary>
public interface ILootRewardModel : IIdHolder<string>;

/// <summary>
/// Not to be confused with IParameterizedLootRewardModel, which wraps a reward and is not one
/// itself. The bounds here are int, while those of IQuantityRewardLootModel are uint.
/// </summary>
public interface IParameterizedRewardLootModel : ILootRewardModel
{
    int MinQuantity { get; }
    int MaxQuantity { get; }
}

public interface IFixRewardLootModel : IParameterizedRewardLootModel
{
    /// <summary>The kind of loot.</summary>
    string LootId { get; }

    int Rank { get; }
}

public interface IParameterizedCurrencyLootModel : IParameterizedRewardLootModel
{
    CurrencyType Type { get; }
}

public interface IParameterizedConsumableLootModel : IParameterizedRewardLootModel
{
    ConsumableType Type { get; }
    string HeroClass { get; }
    int MinRank { get; }
    int MaxRank { get; }
}

public interface IParameterizedGachaLootRewardModel : IParameterizedRewardLootModel
{
    InventoryItemType Type { get; }
    string TargetClass { get; }
    int MinRank { get; }
    int MaxRank { get; }
}

/// <summary>
/// Bounds are stored as given and start at 0, so a line that must give an exact number sets both to
/// it, for example 3 and 3.
/// </summary>
public abstract record ParameterizedRewardLootModel : IParameterizedRewardLootModel
{
    public string Id { get; init; } = "";
    public int MinQuantity { get; init; }
    public int MaxQuantity { get; init; }
}

public sealed record FixRewardLootModel : ParameterizedRewardLootModel, IFixRewardLootModel
{
    public string LootId { get; init; } = "";
    public int Rank { get; init; }
}

public sealed record ParameterizedCurrencyLootModel : ParameterizedRewardLootModel, IParameterizedCurrencyLootModel
{
    public CurrencyType Type { get; init; }
}

/// <summary>
/// The hero is called HeroClass here but TargetClass in the equipment line and in the loot kinds,
/// so code that handles both has to read different properties.
/// </summary>
public sealed record ParameterizedConsumableLootModel : ParameterizedRewardLootModel, IParameterizedConsumableLootModel
{
    public ConsumableType Type { get; init; }
    public string HeroClass { get; init; } = "";
    public int MinRank { get; init; }
    public int MaxRank { get; init; }
}

public sealed record ParameterizedGachaLootRewardModel : ParameterizedRewardLootModel, IParameterizedGachaLootRewardModel
{
    public InventoryItemType Type { get; init; }
    public string TargetClass { get; init; } = "";
    public int MinRank { get; init; }
    public int MaxRank { get; init; }
}
