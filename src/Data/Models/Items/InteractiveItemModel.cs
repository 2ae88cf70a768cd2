using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Data.Models.Items;

public interface IInteractiveItemModel : ILootRewardModel
{
    string LevelPrefabName { get; }
}

/// <summary>Something that lies in a room and acts when the hero comes near.</summary>
public sealed record InteractiveItemModel(string Id, string LevelPrefabName) : IInteractiveItemModel;
