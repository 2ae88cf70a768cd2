using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

/// <summary>A chest or a stand on the floor of the run, and whether there is still something to get.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class InteractiveObject
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public bool IsActive { get; set; }

    [JsonProperty]
    public float PositionX { get; set; }

    [JsonProperty]
    public float PositionY { get; set; }

    [JsonProperty]
    public float PositionZ { get; set; }
}
