/*
 * Describes one wave in a RoomInfo as plain data; its enemies are kept as strings, in list order.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class WaveInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public int Index { get; set; }

    [JsonProperty]
    public List<string> Enemies { get; set; } = [];
}
