using Brevane.Tarnwick.Data.Models.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Quests;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Brevane.Tarnwick.Missions;

internal enum SegmentModeType { None, StoryMode, QuestMode }

/// <summary>A run that the player can set out on, or is on.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class DungeonMissionInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public QuestInfo? QuestInfo { get; set; }

    /// <summary>How hard it is; also the index of the run's segment.</summary>
    [JsonProperty]
    public int Lvl { get; set; }

    /// <summary>Of the story's mission when this one was made.</summary>
    [JsonProperty]
    public int MissionIndex { get; set; }

    [JsonProperty]
    [JsonConverter(typeof(StringEnumConverter))]
    public SegmentModeType ModeType { get; set; }

    [JsonProperty]
    public bool IsStarted { get; set; }

    /// <summary>Floors that have given their chest. Whoever falls behind them and tries again gets no second one there.</summary>
    [JsonProperty]
    public int PaidFloors { get; set; }

    [JsonProperty]
    public string? EnvironmentId { get; set; }

    /// <summary>The pattern that its floors are made from.</summary>
    [JsonProperty]
    public string? LocationPatternId { get; set; }

    [JsonProperty]
    public bool IsStoryModeMission { get; set; }

    /// <summary>Looked up anew after loading, as are the other two.</summary>
    public IDungeonMissionModel? Model { get; set; }

    public ISegmentSpawnModel? SegmentSpawnModel { get; set; }

    public IEnvironmentModel? EnvironmentModel { get; set; }

    /// <summary>To clear a run is one deed, so players are told how many floors that takes.</summary>
    public int? FloorsToClear =>
        Model?.DungeonMissionType == DungeonMissionType.Usual && QuestInfo?.CurrentTask is KillAllSegmentEnemiesGoalParameters ? SegmentSpawnModel?.Floors.Count : null;

    /// <summary>As if nobody had set out yet.</summary>
    public void Reset()
    {
        IsStarted = false;
        if (QuestInfo?.CurrentGoal is { } goal) goal.CurrentAmount = 0;
    }
}
