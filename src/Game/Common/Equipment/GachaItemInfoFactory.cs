/*
 * Makes items for the bag out of rows of the balance tables. New equipment takes its id, rank and
 * level from the row and then goes through Link, which serves equipment from a save as well. Link
 * sets the row and refills both lists of modifiers, so that they follow from the tables and not
 * from what the item held before.
 */
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Inventory;

internal interface IGachaItemInfoFactory
{
    /// <summary>Makes a new piece of equipment of the row's rank and level.</summary>
    GachaItemInfo Create(IEquipmentBalanceModel itemModel);

    ConsumableItemInfo Create(IConsumableItemModel itemModel, int amount);

    /// <summary>Gives equipment its row, and what that adds today: in a save there may be the numbers of an earlier version.</summary>
    void Link(GachaItemInfo item, IEquipmentBalanceModel itemModel);
}

internal sealed class GachaItemInfoFactory(
    IGachaItemDisassembleValueProvider values, IGachaItemCharacteristicsProvider characteristics, IGachaItemModelsProvider equipment)
    : IGachaItemInfoFactory
{
    public GachaItemInfo Create(IEquipmentBalanceModel itemModel)
    {
        var item = new GachaItemInfo
        {
            Id = itemModel.Id,
            BaseLevel = itemModel.Lvl,
            Level = itemModel.Lvl,
            Rank = itemModel.Rank,
            TargetUpgradeValue = values.TargetUpgradeItemValue(itemModel.Lvl),
            IsNewItem = true,
        };
        Link(item, itemModel);
        return item;
    }

    public ConsumableItemInfo Create(IConsumableItemModel itemModel, int amount) =>
        new() { Id = itemModel.Id, Level = itemModel.Lvl, Rank = itemModel.Rank, Quantity = amount, Model = itemModel };

    public void Link(GachaItemInfo item, IEquipmentBalanceModel itemModel)
    {
        (item.EquipmentBalancedModel, item.OnlyForHeroId) = (itemModel, itemModel.OnlyForHeroId);
        Fill(item.AdditionalCharacteristics, itemModel);
        // Looks for the same id and rank one level higher. Where the tables have no such row,
        // GetModel gives null and the list stays empty.
        Fill(item.NextLvlCharacteristics, equipment.GetModel(itemModel.Id, itemModel.Rank, itemModel.Lvl + 1));
    }

    private void Fill(List<CharacteristicModifier> gains, IEquipmentBalanceModel? row)
    {
        // Without this, linking an item again would add its modifiers to the ones already there.
        gains.Clear();
        if (row is not null) gains.AddRange(characteristics.GetCharacteristics(row));
    }
}
