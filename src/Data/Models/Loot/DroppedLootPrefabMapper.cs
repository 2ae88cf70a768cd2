namespace Brevane.Tarnwick.Data.Models.Loot;

public interface IDroppedLootPrefabMapperModel : IIdHolder<string>
{
    string PrefabName { get; }
    string IconPath { get; }
}

/// <summary>How loot looks on the floor. Its id is that of the loot without the digits at the end.</summary>
public sealed record DroppedLootPrefabMapperModel(string Id, string PrefabName, string IconPath) : IDroppedLootPrefabMapperModel;
