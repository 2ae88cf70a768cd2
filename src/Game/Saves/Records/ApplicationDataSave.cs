using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
public sealed class ApplicationDataSave : ISave
{
    public string Id => "ApplicationData";

    [JsonProperty]
    public string? LastSavedGameVersion { get; set; }
}
