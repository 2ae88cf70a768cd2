/*
 * Root of the act tree: each act holds its missions, and each mission its rooms.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class ActPartySave : ISave
{
    public string Id => "ActPartyParameters";

    public bool IsTypeJson => true;

    [JsonProperty]
    public List<ActInfo> ActsInfo { get; set; } = [];
}
