using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Tells which of two pieces of equipment is the better one to have.</summary>
internal sealed class EquipmentWorth(IGachaItemModelsProvider rows)
{
    /// <summary>All are measured as if they had this level at least, or nothing new could win against what has been enhanced for long.</summary>
    private const int FairLevel = 10;

    /// <summary>Those that would be worth the same are told apart by what they are worth now.</summary>
    public (float Soon, float Now) Of(GachaItemInfo item) => (At(item, Math.Max(item.Level, FairLevel)), At(item, item.Level));

    /// <summary>How many times as much it gives as a plain one of its name: so a hood can be measured by a helmet.</summary>
    private float At(GachaItemInfo item, int level)
    {
        var (plain, row, worth) = (rows.GetModel(item.Id, rank: 1), rows.GetModel(item.Id, item.Rank, level), 0f);
        foreach (var gain in item.AdditionalCharacteristics)
            if (plain?.GetValue(gain.CharacteristicsType) is > 0 and var least && row is not null)
                worth = MathF.Max(worth, row.GetValue(gain.CharacteristicsType) / least);
        return worth > 0 ? worth : item.Rank;
    }
}
