using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

/// <summary>A chest on the floor of the run.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class InteractiveObject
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
