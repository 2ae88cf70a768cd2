/*
 * Maps an inventory tab to the item types it lists; a tab without a case, such as None, gets an
 * empty array.
 */
using Brevane.Tarnwick.Data.Models.Items;
using static Brevane.Tarnwick.Data.Models.Items.InventoryItemType;

namespace Brevane.Tarnwick.Inventory;

/// <summary>The tabs of the inventory.</summary>
internal enum SelectorItemType { None, Inventory, Breakdown }

internal interface IItemTypeProvider
{
    /// <summary>The kinds of items that a tab lists.</summary>
    InventoryItemType[] GetTypesBySelector(SelectorItemType selectorItemType);
}

internal sealed class ItemTypeProvider : IItemTypeProvider
{
    /// <summary>
    /// The second filter is the first without its last entry, so Consumables must stay last, and
    /// AllFilter must be declared first because static initializers run in order.
    /// </summary>
    private static readonly InventoryItemType[] AllFilter = [Weapon, Armor, Helmet, Amulet, Consumables], ThingsFilter = AllFilter[..^1];

    /// <summary>
    /// The arrays are shared between calls, so callers must only read them.
    /// </summary>
    public InventoryItemType[] GetTypesBySelector(SelectorItemType selectorItemType) => selectorItemType switch
    {
        SelectorItemType.Inventory => AllFilter,
        SelectorItemType.Breakdown => ThingsFilter,
        _ => [],
    };
}
