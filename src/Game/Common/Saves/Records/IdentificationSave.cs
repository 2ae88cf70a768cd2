/*
 * Keeps the user id between sessions; it is null until one is assigned.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class IdentificationSave : ISave
{
    public string Id => "IdentificationSave";

    [JsonProperty]
    public string? UserId { get; set; }
}
