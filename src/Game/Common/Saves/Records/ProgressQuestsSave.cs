using Brevane.Tarnwick.Quests;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class ProgressQuestsSave : ISave
{
    public string Id => "ProgressQuests";

    public bool IsTypeJson => true;

    [JsonProperty]
    public List<QuestInfo> ProgressQuests { get; set; } = [];

    [JsonProperty]
    public Dictionary<string, string> ProgressQuestsItemRewardMap { get; set; } = [];

    /// <summary>How far each kind of milestone has been set, by its template.</summary>
    [JsonProperty]
    public Dictionary<string, int> HighestTargets { get; set; } = [];
}
