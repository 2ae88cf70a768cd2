using System.Collections.ObjectModel;
using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Data.Models;

/// <summary>The price of reaching a level, for whichever hero.</summary>
public interface ILevelUpCostModel : IIdHolder<string>
{
    /// <summary>The rank of the items that pay.</summary>
    int Rank { get; }

    int Level { get; }
    IReadOnlyDictionary<ConsumableType, int> Resources { get; }
}

public sealed record LevelUpCostModel : ILevelUpCostModel
{
    public string Id { get; init; } = "";
    public int Rank { get; init; }
    public int Level { get; init; }
    public IReadOnlyDictionary<ConsumableType, int> Resources { get; init; } = ReadOnlyDictionary<ConsumableType, int>.Empty;
}
