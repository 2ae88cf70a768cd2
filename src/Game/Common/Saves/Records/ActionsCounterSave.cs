using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

/// <summary>How often the player has done what is asked for only now and then.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class ActionsCounterSave : ISave
{
    public string Id => "ActionsCounterSave";

    [JsonProperty]
    public Dictionary<string, uint> ActionsCount { get; } = [];
}
