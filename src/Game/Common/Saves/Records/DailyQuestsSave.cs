/*
 * Keeps the daily quests, the ids of completed ones and the time of the next set in one record, so
 * that the three are stored together.
 */
using Brevane.Tarnwick.Quests;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class DailyQuestsSave : ISave
{
    public string Id => "DailyQuests";

    public bool IsTypeJson => true;

    [JsonProperty]
    public List<QuestInfo> DailyQuests { get; set; } = [];

    [JsonProperty]
    public List<string> CompletedDailyQuestIds { get; set; } = [];

    [JsonProperty]
    public DateTime NextDailyQuestsAvailableTime { get; set; }
}
