/*
 * Turns rows of the enhance and breakdown tables into gold and consumables for a piece of
 * equipment. Both tables are searched by rank and level: enhancing reads the row of the level to
 * come, taking apart the row of the level the item has. ResourcesOf then looks up the consumable
 * that fits each resource of the row and creates it in the row's quantity. Nothing is paid or
 * handed out here.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Knows what it costs to enhance equipment, and what is left of it when it is taken apart.</summary>
internal interface IGachaEnhanceResourcesProvider
{
    /// <summary>The gold for the next level.</summary>
    int EnhanceItemSoftPrice(GachaItemInfo gachaItemInfo);

    /// <summary>What else the next level costs.</summary>
    IReadOnlyCollection<ConsumableItemInfo> GetResourcesForEnhance(GachaItemInfo gachaItemInfo);

    IReadOnlyCollection<ConsumableItemInfo> GetResourcesForBreakdown(IEnumerable<GachaItemInfo> gachaItemInfos);
}

internal sealed class GachaEnhanceResourcesProvider(IGeneralGameEntitiesProvider entities, IGachaItemInfoFactory items) : IGachaEnhanceResourcesProvider
{
    private IGeneralGameEntities Content => entities.GetGeneralsGameEntities();

    /// <summary>
    /// Without a row for the next level, or without gold in it, the price is 0, so a price of 0
    /// does not tell that there is a next level.
    /// </summary>
    public int EnhanceItemSoftPrice(GachaItemInfo gachaItemInfo) => NextLevelOf(gachaItemInfo)?.Resources.GetValueOrDefault(ConsumableType.Soft) ?? 0;

    public IReadOnlyCollection<ConsumableItemInfo> GetResourcesForEnhance(GachaItemInfo gachaItemInfo) =>
        [.. ResourcesOf(gachaItemInfo, NextLevelOf(gachaItemInfo))];

    public IReadOnlyCollection<ConsumableItemInfo> GetResourcesForBreakdown(IEnumerable<GachaItemInfo> gachaItemInfos)
    {
        // Parts of one id become one entry, in the order in which they first turn up: 3 from one
        // item and 2 from another give a single entry of 5.
        var parts = new OrderedDictionary<string, ConsumableItemInfo>();
        foreach (var part in gachaItemInfos.SelectMany(item => ResourcesOf(item, RowOf(Content.BreakdownItemModels, item, item.Level))))
            if (!parts.TryAdd(part.Id, part)) parts[part.Id].Quantity += part.Quantity;
        return parts.Values;
    }

    private IItemResourcesItemModel? NextLevelOf(GachaItemInfo item) => RowOf(Content.EnhanceItemModels, item, item.Level + 1);

    private static IItemResourcesItemModel? RowOf(IEnumerable<IItemResourcesItemModel> rows, GachaItemInfo item, int level) =>
        rows.FirstOrDefault(row => row.ItemRank == item.Rank && row.ItemLvl == level);

    /// <summary>
    /// Gold in a row drops out here, since IsFor knows no case for it. So does a resource that no
    /// consumable fits, and a missing row yields nothing.
    /// </summary>
    private IEnumerable<ConsumableItemInfo> ResourcesOf(GachaItemInfo item, IItemResourcesItemModel? row) =>
        from resource in row?.Resources ?? Enumerable.Empty<KeyValuePair<ConsumableType, int>>()
        let model = Content.ConsumableItemModels.FirstOrDefault(model => model.Type == resource.Key && IsFor(model, item))
        where model is not null
        select items.Create(model, resource.Value);

    /// <summary>Tokens are for one kind of equipment of one rank, scrolls for one kind, essences for one rank.</summary>
    private static bool IsFor(IConsumableItemModel model, GachaItemInfo item) => model.Type switch
    {
        ConsumableType.UniversalFirst or ConsumableType.UniversalSecond => model.Rank == item.Rank,
        ConsumableType.Jeton => model.Rank == item.Rank && IsForKindOf(model, item),
        ConsumableType.ItemScroll => IsForKindOf(model, item),
        _ => false,
    };

    /// <summary>
    /// Two different enums are compared by number, so a kind must have the same number in both.
    /// </summary>
    private static bool IsForKindOf(IConsumableItemModel model, GachaItemInfo item) => (int)model.TargetItemType == (int)item.EquipmentBalancedModel.ItemType;
}
