/*
 * Keeps a day number beside the list of daily rewards, which can be refilled but not replaced.
 */
namespace Brevane.Tarnwick.Saves.Records;

internal sealed class DailyRewardsSave : ISave
{
    public string Id => "DailyReward";

    public bool IsTypeJson => false;

    public int LastUpdateDay { get; set; }

    public List<DailyRewardInfo> DailyRewardInfos { get; } = [];
}
