namespace Brevane.Tarnwick.Saves.Records;

public sealed class DailyAdBonusSave : ISave
{
    public string Id => "AdDailyBonus";

    public bool IsTypeJson => false;

    public DateTime LastWatchTime { get; set; }
}
