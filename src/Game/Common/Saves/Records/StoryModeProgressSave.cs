/*
 * Keeps the current story mission, whether the act is completed and which act rewards are claimed;
 * in a new record the mission is null.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class StoryModeProgressSave : ISave
{
    public string Id => "StoryModeProgressSave";

    [JsonProperty]
    public string? CurrentStoryModeMissionId { get; set; }

    [JsonProperty]
    public bool IsActCompleted { get; set; }

    [JsonProperty]
    public List<string> ClaimedActRewards { get; } = [];
}
