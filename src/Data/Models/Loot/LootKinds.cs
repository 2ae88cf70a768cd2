/*
 * Describes the kinds of loot by id and icon, with one record for each kind and its own extra
 * data. These records say what a thing is and not how many are won; quantities belong to the
 * reward lines. HeroRewardModel and ModeRewardModel wrap a kind from here to make it a reward.
 */
using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Data.Models.Loot;

/// <summary>A kind of thing that can be won.</summary>
public interface ILootBaseModel : IIdHolder<string>
{
    string Icon { get; }
}

public interface IConsumableLootModel : ILootBaseModel
{
    int Rank { get; }
    ConsumableType Type { get; }

    /// <summary>The hero for whom it is, or nothing.</summary>
    string TargetClass { get; }

    ConsumableItemTargetType TargetType { get; }
}

public interface ICurrencyLootModel : ILootBaseModel
{
    CurrencyType Type { get; }
}

public interface IGachaLootModel : ILootBaseModel
{
    int Rank { get; }
    InventoryItemType Type { get; }
    string TargetClass { get; }
}

public interface IHeroLootModel : ILootBaseModel
{
    string HeroId { get; }
}

public interface IModeLootModel : ILootBaseModel
{
    string ModeId { get; }
}

public sealed record ConsumableLootModel(
    string Id, string Icon, int Rank, ConsumableType Type, string? TargetClass, ConsumableItemTargetType TargetType) : IConsumableLootModel
{
    /// <summary>
    /// Replaces the property that the record would generate, turning a null argument into an empty
    /// string so that readers need no null check. It has no init accessor, so a with expression
    /// cannot change it.
    /// </summary>
    public string TargetClass { get; } = TargetClass ?? "";
}

public sealed record CurrencyLootModel(string Id, string Icon, CurrencyType Type) : ICurrencyLootModel;

/// <summary>A piece of equipment.</summary>
public sealed record GachaLootModel(string Id, string Icon, int Rank, InventoryItemType Type, string? TargetClass) : IGachaLootModel
{
    /// <summary>
    /// Same rule as in ConsumableLootModel: null comes in, an empty string is read.
    /// </summary>
    public string TargetClass { get; } = TargetClass ?? "";
}

public sealed record HeroLootModel(string Id, string Icon, string HeroId) : IHeroLootModel;

public sealed record ModeLootModel(string Id, string Icon, string ModeId) : IModeLootModel;
