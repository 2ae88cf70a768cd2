/*
 * Ties a rank and level of equipment to amounts of resources, for enhancing and for taking apart.
 * Both cases share the abstract record and differ only in type, so a cost cannot be passed where a
 * yield is expected.
 */
using System.Collections.ObjectModel;

namespace Brevane.Tarnwick.Data.Models.Items;

public interface IItemResourcesItemModel : IIdHolder<string>
{
    int ItemRank { get; }
    int ItemLvl { get; }
    IReadOnlyDictionary<ConsumableType, int> Resources { get; }
}

public interface IEnhanceItemModel : IItemResourcesItemModel;

public interface IBreakdownItemModel : IItemResourcesItemModel;

public abstract record ItemResourcesItemModel : IItemResourcesItemModel
{
    public string Id { get; init; } = "";
    public int ItemRank { get; init; }
    public int ItemLvl { get; init; }
    /// <summary>
    /// Starts as the shared empty dictionary, so it can be enumerated when unset. The indexer
    /// throws for a type that is not listed; TryGetValue does not.
    /// </summary>
    public IReadOnlyDictionary<ConsumableType, int> Resources { get; init; } = ReadOnlyDictionary<ConsumableType, int>.Empty;
}

/// <summary>What equipment costs to reach a level.</summary>
public sealed record EnhanceItemModel : ItemResourcesItemModel, IEnhanceItemModel;

/// <summary>What equipment of a level gives when it is taken apart.</summary>
public sealed record BreakdownItemModel : ItemResourcesItemModel, IBreakdownItemModel;
