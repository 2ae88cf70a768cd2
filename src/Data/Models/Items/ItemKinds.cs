namespace Brevane.Tarnwick.Data.Models.Items;

/// <summary>What can be spent or used up.</summary>
public enum ConsumableType
{
    None, Soft, UniversalFirst, UniversalSecond, Jeton, ItemScroll, Experience, HeroScroll, Hard, Item,
    ScrollWeapon, ScrollArmor, ScrollHelmet, ScrollAmulet,
}

/// <summary>The equipment that a consumable works on.</summary>
public enum ConsumableItemTargetType { None, Weapon, Helmet, Armor, Amulet, All }

public enum InventoryItemType { None, Weapon, Helmet, Armor, Amulet, Consumables }

public enum ItemSlotType { None, Helmet, Armor, Amulet, WeaponAllSlots, WeaponFirstSlot, WeaponSecondSlot }

/// <summary>In which rooms an item can be used.</summary>
[Flags]
public enum ItemUsingRule : byte { InBattle = 2, InSafe = 4, Any = InBattle | InSafe }

public enum ArtifactType { Other, Ammo, Boots, AmmoModifier, Body, Bracers, Helm, Activated }
