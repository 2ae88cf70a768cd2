/*
 * One reward slot of a LootboxPoolInfo. The consumable type is written by name, and the quantity
 * is a float, so it can hold a fraction.
 */
using Brevane.Tarnwick.Data.Models.Items;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class LootboxSlotReward
{
    [JsonProperty]
    [JsonConverter(typeof(StringEnumConverter))]
    public ConsumableType ConsumableType { get; set; }

    [JsonProperty]
    public int TargetRank { get; set; }

    [JsonProperty]
    public float Quantity { get; set; }

    [JsonProperty]
    public int SlotNumber { get; set; }
}
