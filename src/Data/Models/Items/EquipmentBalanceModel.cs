/*
 * Holds one balance row of equipment, filled by object initializer and read through
 * IEquipmentBalanceModel. The record adds item identity, slot, rank, level and recharge values to
 * what CharacteristicsRow supplies. Because the interface is also an ILootRewardModel, a row can
 * stand directly as a line of a reward.
 */
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Data.Models.Items;

/// <summary>What a piece of equipment gives at one rank and level.</summary>
public interface IEquipmentBalanceModel : IDamagesModel, IResistsModel, IHeroBaseCharacteristicsModel, ILootRewardModel
{
    InventoryItemType ItemType { get; }
    ItemSlotType SlotType { get; }
    string Icon { get; }
    int Rank { get; }
    int Lvl { get; }
    float ReCharge { get; }
    float MinReCharge { get; }

    /// <summary>The only hero who can wear it, or nothing.</summary>
    string OnlyForHeroId { get; }
}

public sealed record EquipmentBalanceModel : CharacteristicsRow, IEquipmentBalanceModel
{
    public string Id { get; init; } = "";
    public InventoryItemType ItemType { get; init; }
    public ItemSlotType SlotType { get; init; }
    public string Icon { get; init; } = "";
    /// <summary>
    /// GachaRewardModel joins Id, Rank and Lvl into the id of a reward, so a change to one of the
    /// three changes that id too.
    /// </summary>
    public int Rank { get; init; }
    public int Lvl { get; init; }
    public string OnlyForHeroId { get; init; } = "";
    public float HealthRecovery { get; init; }
    public float HealthEffectMultiplier { get; init; }
    public float Luck { get; init; }
    public float ExpMultiplier { get; init; }
    public float ReCharge { get; init; }
    public float MinReCharge { get; init; }
}
