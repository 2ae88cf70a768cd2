using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Data.Models.Missions;

public interface IDungeonRewardsModel
{
    int Level { get; }
    IReadOnlyList<IResourceModel> EndDungeonReward { get; }

    /// <summary>The gold in each chest.</summary>
    int SoftChests { get; }
}

/// <summary>What an assignment of one level pays.</summary>
public sealed record DungeonRewardsModel : IDungeonRewardsModel
{
    public int Level { get; init; }
    public IReadOnlyList<IResourceModel> EndDungeonReward { get; init; } = [];
    public int SoftChests { get; init; }
}
