/*
 * Keeps a reward index, the time of the last completion and a list of items. The list is null, not
 * empty, until it is set.
 */
using Brevane.Tarnwick.Inventory;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class AdMarathonSave : ISave
{
    public string Id => "AdMarathon";

    public bool IsTypeJson => true;

    [JsonProperty]
    public int RewardIndex { get; set; }

    [JsonProperty]
    public DateTime LastMarathonCompletedTime { get; set; }

    [JsonProperty]
    public List<ConsumableItemInfo>? ConsumableItemInfos { get; set; }
}
