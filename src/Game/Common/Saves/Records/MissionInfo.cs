/*
 * The middle step of the act tree: a mission with its id and index, and its rooms.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class MissionInfo
{
    [JsonProperty]
    public string? MissionId { get; set; }

    [JsonProperty]
    public int MissionIndex { get; set; }

    [JsonProperty]
    public List<RoomInfo> Rooms { get; set; } = [];
}
