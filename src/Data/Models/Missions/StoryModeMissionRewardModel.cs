/*
 * Describes the pay of a story mission in two parts: a list of set rewards, and a list of scroll
 * kinds with a range for the amount to draw. Only the data is kept here; the drawing is left to
 * the reader of the model. Both lists are empty when unset.
 */
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Data.Models.Missions;

public interface IStoryModeMissionRewardModel : IIdHolder<string>
{
    int MissionIndex { get; }
    IReadOnlyList<ILootRewardModel> MissionReward { get; }

    /// <summary>The kinds of scrolls of which some are drawn.</summary>
    IReadOnlyList<ILootRewardModel> RandomScrollsReward { get; }

    MinMaxInts RandomScrollsMinMaxAmount { get; }
}

/// <summary>What a mission of the story pays.</summary>
public sealed record StoryModeMissionRewardModel : IStoryModeMissionRewardModel
{
    public string Id { get; init; } = "";
    public int MissionIndex { get; init; }
    public IReadOnlyList<ILootRewardModel> MissionReward { get; init; } = [];
    public IReadOnlyList<ILootRewardModel> RandomScrollsReward { get; init; } = [];
    public MinMaxInts RandomScrollsMinMaxAmount { get; init; }
}
