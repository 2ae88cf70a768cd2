using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Missions;

namespace Brevane.Tarnwick.Progress;

/// <summary>The way through an act: from where to where the story's progress goes, and what is paid on it.</summary>
internal sealed record ActWay(int Start, int End, IReadOnlyList<IStoryModeProgressRewardModel> Rewards)
{
    /// <summary>Between the two rewards that are nearest to each other.</summary>
    public int LeastStep
    {
        get
        {
            int[] points = [.. Rewards.Select(reward => reward.ProgressRequired).Order()];
            return points.Zip(points.Skip(1), (one, next) => next - one).DefaultIfEmpty(int.MaxValue).Min();
        }
    }

    public static ActWay Of(int act, IGeneralGameEntities content)
    {
        var start = BeginOf(act, content) ?? 0;
        // The last act has none after it: it ends with its highest reward.
        var end = BeginOf(act + 1, content) ?? content.StoryModeProgressRewardModels.Select(reward => reward.ProgressRequired).DefaultIfEmpty().Max();
        return new(start, end, [.. content.StoryModeProgressRewardModels.Where(reward => reward.ProgressRequired > start && reward.ProgressRequired <= end)]);
    }

    private static int? BeginOf(int act, IGeneralGameEntities content) =>
        content.StoryModeMissionModels.Where(mission => mission.Act == act).Min(mission => (int?)mission.Progress);
}
