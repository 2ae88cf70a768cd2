using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.HeroGrowth;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Knows which place equipment takes on a hero: one for each kind, and two for weapons.</summary>
internal sealed class EquipController(IHeroEquipService equipment, HubAnalyticsLogger records)
{
    /// <summary>Puts it on. What has been in its place makes way.</summary>
    public void Equip(GachaItemInfo item, string heroId)
    {
        var (isSecond, old) = PlaceOf(item, equipment.CurrentHeroEquipment(heroId));
        if (old is not null) equipment.UnEquip(old);
        item.IsSecondWeapon = isSecond;
        equipment.Equip(item, heroId);
        records.ItemEquip(item.Id, isReplaced: old is not null, heroId);
    }

    /// <returns>Whether it is the second place, and what is there now.</returns>
    public static (bool IsSecond, GachaItemInfo? Old) PlaceOf(GachaItemInfo item, IReadOnlyList<GachaItemInfo> worn)
    {
        var model = item.EquipmentBalancedModel;
        GachaItemInfo[] alike = [.. worn.Where(other => other != item && other.EquipmentBalancedModel.ItemType == model.ItemType)];
        var isSecond = model.SlotType switch
        {
            ItemSlotType.WeaponSecondSlot => true,
            ItemSlotType.WeaponAllSlots => alike is [{ IsSecondWeapon: false }],   // the free one; if there is none, the first
            _ => false,
        };
        return (isSecond, Array.Find(alike, other => other.IsSecondWeapon == isSecond));
    }
}
