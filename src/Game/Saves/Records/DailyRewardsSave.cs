namespace Brevane.Tarnwick.Saves.Records;

public sealed class DailyRewardsSave : ISave
{
    public string Id => "DailyReward";

    public bool IsTypeJson => false;

    public int LastUpdateDay { get; set; }

    public List<DailyRewardInfo> DailyRewardInfos { get; } = [];
}
