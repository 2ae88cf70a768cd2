using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Lists show the greatest first: weapons, helmets, armour, amulets, the best of each kind before the others, and supplies at the end.</summary>
internal sealed class InventoryItemComparer : IComparer<IInventoryItem>
{
    private static readonly InventoryItemType[] Kinds =
        [InventoryItemType.None, InventoryItemType.Consumables, InventoryItemType.Amulet, InventoryItemType.Armor, InventoryItemType.Helmet, InventoryItemType.Weapon];

    public int Compare(IInventoryItem? x, IInventoryItem? y) => (x, y) switch
    {
        (GachaItemInfo one, GachaItemInfo other) => KeyOf(one).CompareTo(KeyOf(other)),
        (ConsumableItemInfo one, ConsumableItemInfo other) => KeyOf(one).CompareTo(KeyOf(other)),
        _ => GroupOf(x).CompareTo(GroupOf(y)),
    };

    private static (int Kind, int Rank, int Level, bool CanBreakLimit) KeyOf(GachaItemInfo item) =>
        (Array.IndexOf(Kinds, item.EquipmentBalancedModel.ItemType), item.Rank, item.Level, item.LimitBreakLevel < item.MaxLevel);

    private static (ConsumableType, ConsumableItemTargetType, int Rank, int Level, int Quantity) KeyOf(ConsumableItemInfo item) =>
        (item.Model.Type, item.Model.TargetItemType, item.Rank, item.Level, item.Quantity);

    private static int GroupOf(IInventoryItem? item) => item switch { null => 0, ConsumableItemInfo => 1, _ => 2 };
}
