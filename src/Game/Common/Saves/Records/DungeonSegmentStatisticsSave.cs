/*
 * Gathers counts for a segment, with a further record for each level under its integer key.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class DungeonSegmentStatisticsSave : ILevelSave
{
    public string Id => "DungeonSegmentStatistics";

    [JsonProperty]
    public int TotalEnemies { get; set; }

    [JsonProperty]
    public int KilledEnemies { get; set; }

    [JsonProperty]
    public int DeepTrapsCollisions { get; set; }

    [JsonProperty]
    public int CompletedBattleRooms { get; set; }

    [JsonProperty]
    public Dictionary<int, DungeonLevelSave> StatisticsPerLevel { get; } = [];

    public void ResetToDefaults()
    {
        // The totals and the entries per level go back together, or old levels would stay beside
        // totals of zero.
        TotalEnemies = KilledEnemies = DeepTrapsCollisions = CompletedBattleRooms = 0;
        StatisticsPerLevel.Clear();
    }
}
