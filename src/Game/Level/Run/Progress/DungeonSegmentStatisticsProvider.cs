/*
 * Keeps the counters of the run directly in its save record, so a change here is a change to what
 * gets saved. Quest items are counted per floor, under the current level index.
 */
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;

namespace Brevane.Tarnwick.Progress;

/// <summary>What has happened in this run.</summary>
internal interface IDungeonSegmentStatisticsProvider
{
    int TotalEnemies { get; set; }

    int KilledEnemies { get; set; }

    int DeepTrapsCollisions { get; set; }

    int CompletedBattleRooms { get; set; }

    void OnUseQuestItem();
}

/// <summary>
/// There is no copy of the numbers in this class: the getters read the save object and the setters
/// write to it.
/// </summary>
internal sealed class DungeonSegmentStatisticsProvider(DungeonSegmentStatisticsSave save, ILevelParametersSaveProvider parameters)
    : IDungeonSegmentStatisticsProvider, ISaveProvider
{
    public int TotalEnemies { get => save.TotalEnemies; set => save.TotalEnemies = value; }

    public int KilledEnemies { get => save.KilledEnemies; set => save.KilledEnemies = value; }

    public int DeepTrapsCollisions { get => save.DeepTrapsCollisions; set => save.DeepTrapsCollisions = value; }

    public int CompletedBattleRooms { get => save.CompletedBattleRooms; set => save.CompletedBattleRooms = value; }

    public void OnUseQuestItem()
    {
        // The first item used on a floor creates that floor's record and the next ones find it.
        // Two uses on index 2 make one record, raised twice.
        if (!save.StatisticsPerLevel.TryGetValue(parameters.CurrentLevelIndex, out var level))
            save.StatisticsPerLevel[parameters.CurrentLevelIndex] = level = new();
        level.UsedQuestsItems++;
    }
}
