/*
 * Checks how EquipController picks the place for an item and the worn item that has to leave it.
 * Each case describes the worn items in words, and the answer is turned back into words to
 * compare.
 */
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Inventory;
using static Brevane.Tarnwick.Data.Models.Items.ItemSlotType;

namespace Brevane.Tarnwick.Tests.Inventory;

public class EquipTests
{
    /// <summary>
    /// With both weapon places taken, a weapon fit for either replaces the first. A helmet pushes
    /// out only another helmet, whatever weapons are worn.
    /// </summary>
    [Theory]
    [InlineData(WeaponAllSlots, "", "first")]
    [InlineData(WeaponAllSlots, "first", "second")]
    [InlineData(WeaponAllSlots, "second", "first")]
    [InlineData(WeaponAllSlots, "first second", "first, for the one there")]
    [InlineData(WeaponFirstSlot, "second", "first")]
    [InlineData(WeaponSecondSlot, "first second", "second, for the one there")]
    [InlineData(Helmet, "first second", "first")]
    [InlineData(Helmet, "helmet first", "first, for the one there")]
    public void Each_item_has_its_place_and_only_what_is_there_makes_way(ItemSlotType slot, string worn, string expected)
    {
        // "first second" becomes two weapons, the latter marked as second. An empty string gives
        // an empty list, for a hero who wears nothing.
        GachaItemInfo[] items = [.. worn.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(place => Item(place == "helmet" ? Helmet : WeaponAllSlots, place == "second"))];
        var (isSecond, old) = EquipController.PlaceOf(Item(slot), items);
        Assert.Equal(expected, (isSecond ? "second" : "first") + (old is null ? "" : ", for the one there"));
    }

    private static GachaItemInfo Item(ItemSlotType slot, bool isSecond = false) => new()
    {
        IsSecondWeapon = isSecond,
        EquipmentBalancedModel = new EquipmentBalanceModel { SlotType = slot, ItemType = slot == Helmet ? InventoryItemType.Helmet : InventoryItemType.Weapon },
    };
}
