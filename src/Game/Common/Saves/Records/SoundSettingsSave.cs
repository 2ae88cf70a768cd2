/*
 * Keeps one switch that is stored as "off", so a new record leaves it unset.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class SoundSettingsSave : ISave
{
    public string Id => "SoundSettingsSave";

    [JsonProperty]
    public bool IsSoundsOff { get; set; }
}
