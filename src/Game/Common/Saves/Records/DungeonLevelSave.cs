/*
 * Two item counts for one level, kept as values of
 * DungeonSegmentStatisticsSave.StatisticsPerLevel.
 */
namespace Brevane.Tarnwick.Saves.Records;

internal sealed class DungeonLevelSave
{
    public int TotalQuestsItems { get; set; }

    public int UsedQuestsItems { get; set; }
}
