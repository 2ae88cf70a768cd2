using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Chests;

internal static class ChestKinds
{
    /// <summary>What a chest of that kind is filled from.</summary>
    public static LootboxTypes Pool(this TimeLootBoxType kind) =>
        kind == TimeLootBoxType.Common ? LootboxTypes.SoftLootbox : LootboxTypes.HardLootbox;
}
