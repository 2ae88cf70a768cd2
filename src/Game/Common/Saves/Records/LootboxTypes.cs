/*
 * None comes first and is zero, so a new LootboxPoolInfo starts with it.
 */
namespace Brevane.Tarnwick.Saves.Records;

internal enum LootboxTypes { None, SoftLootbox, HardLootbox }
