/*
 * Describes one room of a run by its party and waves, as plain data; Waves starts as an empty
 * list, not null.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class RoomInfo
{
    [JsonProperty]
    public int InstanceId { get; set; }

    [JsonProperty]
    public string? PartyId { get; set; }

    [JsonProperty]
    public bool IsPlayerDeath { get; set; }

    [JsonProperty]
    public List<WaveInfo> Waves { get; set; } = [];
}
