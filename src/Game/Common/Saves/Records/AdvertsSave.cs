using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class AdvertsSave : ISave
{
    public string Id => "Adverts";

    /// <summary>How many have been watched to their end.</summary>
    [JsonProperty]
    public int Watched { get; set; }

    /// <summary>The time of play from which on there is another one.</summary>
    [JsonProperty]
    public TimeSpan NextAt { get; set; }
}
