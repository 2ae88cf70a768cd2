/*
 * Describes one stack of consumables by id, level, rank and quantity, with a mark for new ones.
 * PlayerGachaInventorySave and AdMarathonSave both hold lists of it.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class ConsumableItemInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public int Level { get; set; }

    [JsonProperty]
    public int Rank { get; set; }

    [JsonProperty]
    public int Quantity { get; set; }

    [JsonProperty]
    public bool IsNewItem { get; set; }
}
