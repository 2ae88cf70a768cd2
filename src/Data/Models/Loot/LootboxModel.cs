/*
 * Describes a chest as a kind of loot that refers to its loot table by id, so the table must be
 * looked up separately.
 */
namespace Brevane.Tarnwick.Data.Models.Loot.Lootboxes;

public interface ILootboxModel : ILootBaseModel
{
    TimeLootBoxType Type { get; }

    /// <summary>The loot table that it holds.</summary>
    string LootPoolId { get; }
}

public sealed record LootboxModel(string Id, string Icon, TimeLootBoxType Type, string LootPoolId) : ILootboxModel;
