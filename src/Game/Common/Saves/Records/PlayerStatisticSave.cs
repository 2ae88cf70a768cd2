/*
 * Collects lasting progress: segments, environments, ratings and modes. Whether the hub is open
 * and the story told is worked out from MaxOpenedSegmentIndex at each read and not stored, so
 * neither can disagree with it.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

/// <summary>How far the player has come.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class PlayerStatisticSave : ISave
{
    /// <summary>
    /// Index of the last story segment: at 37 the story still runs, and from 38 on it counts as
    /// told.
    /// </summary>
    public const int LastOfStory = 37;

    private const int SegmentsBeforeHub = 2;

    public string Id => "PlayerStatisticSave";

    /// <summary>It stays closed until the first run is won.</summary>
    public bool IsHubOpen => MaxOpenedSegmentIndex >= SegmentsBeforeHub;

    /// <summary>Its last run is won, and the sun has risen.</summary>
    public bool IsStoryTold => MaxOpenedSegmentIndex > LastOfStory;

    /// <summary>
    /// True unless the save says otherwise, as a missing value leaves this default in place.
    /// </summary>
    [JsonProperty]
    public bool IsFirstLaunch { get; set; } = true;

    [JsonProperty]
    public int MaxOpenedSegmentIndex { get; set; }

    [JsonProperty]
    public Dictionary<string, int> SegmentStatistics { get; } = [];

    [JsonProperty]
    public int EnvironmentsLvl { get; set; }

    [JsonProperty]
    public int DungeonPasses { get; set; } = -1;

    [JsonProperty]
    public Dictionary<string, int> EnvironmentStatistics { get; } = [];

    /// <summary>
    /// Starts at -1 because 0 is already a valid index: it tells no level cleared from the first
    /// one cleared.
    /// </summary>
    [JsonProperty]
    public int MaxClearedLevelIndexOnOpenedSegment { get; set; } = -1;

    [JsonProperty]
    public int CurrentGachaEquipRating { get; set; }

    [JsonProperty]
    public int CurrentLvlUpRating { get; set; }

    [JsonProperty]
    public float CurrentDungeonExp { get; set; }

    [JsonProperty]
    public List<string> AvailableModes { get; } = [];
}
