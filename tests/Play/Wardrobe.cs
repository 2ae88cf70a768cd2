using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Inventory;

namespace Brevane.Tarnwick.Play;

/// <summary>Tells what a hero should put on: for each place the best there is, if it is better than what he wears there, or soon will be.</summary>
internal sealed class Wardrobe(IUserInventory inventory, IHeroEquipService equipment, IGachaItemModelsProvider rows)
{
    /// <summary>All are measured as if they had this level at least, or nothing new could win against what has been enhanced for long.</summary>
    private const int FairLevel = 10;

    public IReadOnlySet<GachaItemInfo> UpgradesFor(string heroId)
    {
        var worn = equipment.CurrentHeroEquipment(heroId);
        return inventory.AllAvailableEquipmentForHero(heroId).Where(item => !item.IsEquipped)
            .GroupBy(item => (item.EquipmentBalancedModel.ItemType, item.EquipmentBalancedModel.SlotType)).Select(alike => alike.MaxBy(WorthOf)!)
            .Where(best => EquipController.PlaceOf(best, worn).Old is not { } old || WorthOf(best).CompareTo(WorthOf(old)) > 0).ToHashSet();
    }

    /// <summary>Those that would be worth the same are told apart by what they are worth now.</summary>
    private (float Soon, float Now) WorthOf(GachaItemInfo item) => (WorthAt(item, Math.Max(item.Level, FairLevel)), WorthAt(item, item.Level));

    /// <summary>How many times as much it gives as a plain one of its name: so a hood can be measured by a helmet.</summary>
    private float WorthAt(GachaItemInfo item, int level)
    {
        var (plain, row, worth) = (rows.GetModel(item.Id, rank: 1), rows.GetModel(item.Id, item.Rank, level), 0f);
        foreach (var gain in item.AdditionalCharacteristics)
            if (plain?.GetValue(gain.CharacteristicsType) is > 0 and var least && row is not null)
                worth = MathF.Max(worth, row.GetValue(gain.CharacteristicsType) / least);
        return worth > 0 ? worth : item.Rank;
    }
}
