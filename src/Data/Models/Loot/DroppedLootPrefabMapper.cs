namespace Brevane.Tarnwick.Data.Models.Loot;

public interface IDroppedLootPrefabMapperModel : IIdHolder<string>
{
    string PrefabName { get; }
    string IconPath { get; }
}

public interface IDroppedLootPrefabMapperDto : IDroppedLootPrefabMapperModel
{
    /// <summary>Shown as its icon, without a template of its own.</summary>
    bool IsBasePrefab { get; }
}

/// <summary>How loot looks on the floor. Its id is that of the loot without the digits at the end.</summary>
public sealed record DroppedLootPrefabMapperModel(string Id, string PrefabName, string IconPath) : IDroppedLootPrefabMapperModel;

public sealed record DroppedLootPrefabMapperDto(string Id, bool IsBasePrefab, string PrefabName, string IconPath) : IDroppedLootPrefabMapperDto;
