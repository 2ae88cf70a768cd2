namespace Brevane.Tarnwick.Saves.Records;

public enum LootboxTypes { None, SoftLootbox, HardLootbox }
