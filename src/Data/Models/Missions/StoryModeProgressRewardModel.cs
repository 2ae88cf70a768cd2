/*
 * Ties a reward to the amount of story progress that it requires.
 */
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Data.Models.Missions;

public interface IStoryModeProgressRewardModel : IIdHolder<string>
{
    int ProgressRequired { get; }

    /// <summary>The great one at the end of an act.</summary>
    bool IsBigReward { get; }

    ILootRewardModel LootModel { get; }
}

public sealed record StoryModeProgressRewardModel : IStoryModeProgressRewardModel
{
    public string Id { get; init; } = "";
    public int ProgressRequired { get; init; }
    public bool IsBigReward { get; init; }
    /// <summary>
    /// Required because a reward has no neutral default: an object initializer that omits it does
    /// not compile. Despite its name it holds a single reward line, not a LootModel table.
    /// </summary>
    public required ILootRewardModel LootModel { get; init; }
}
