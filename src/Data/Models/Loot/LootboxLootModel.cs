using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Data.Models.Loot;

public enum PoolType { None, All, Slot }

public interface ILootboxLootModel : IIdHolder<string>
{
    PoolType PoolType { get; }
    int PoolNumber { get; }

    /// <summary>Starts over once it is used up.</summary>
    bool IsRepeat { get; }

    int Slot { get; }
    IReadOnlyList<IResourceModel> RewardsPools { get; }
}

/// <summary>What the chests of a kind can hold, for every place in the chest or for one.</summary>
public sealed record LootboxLootModel : ILootboxLootModel
{
    public string Id { get; init; } = "";
    public PoolType PoolType { get; init; }
    public int PoolNumber { get; init; }
    public bool IsRepeat { get; init; }
    public int Slot { get; init; }
    public IReadOnlyList<IResourceModel> RewardsPools { get; init; } = [];
}
