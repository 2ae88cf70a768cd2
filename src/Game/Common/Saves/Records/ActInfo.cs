/*
 * Stores one act as its index and its missions, empty for a new act.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class ActInfo
{
    [JsonProperty]
    public int ActIndex { get; set; }

    [JsonProperty]
    public List<MissionInfo> Missions { get; set; } = [];
}
