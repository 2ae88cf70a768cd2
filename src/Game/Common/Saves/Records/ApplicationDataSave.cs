/*
 * Remembers which game version last wrote the save; null means that none has been noted.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class ApplicationDataSave : ISave
{
    public string Id => "ApplicationData";

    [JsonProperty]
    public string? LastSavedGameVersion { get; set; }
}
