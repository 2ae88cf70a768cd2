/*
 * Holds a single time, which is DateTime.MinValue until it is first set.
 */
namespace Brevane.Tarnwick.Saves.Records;

internal sealed class DailyAdBonusSave : ISave
{
    public string Id => "AdDailyBonus";

    public bool IsTypeJson => false;

    public DateTime LastWatchTime { get; set; }
}
