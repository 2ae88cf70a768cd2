/*
 * Describes one timed loot box as plain data that also serves as an IRewardLootInfo; both ids can
 * be null, so check before a lookup.
 */
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class TimeLootBoxInfo : IRewardLootInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public TimeLootBoxType TimeLootBoxType { get; set; }

    [JsonProperty]
    public string? LootId { get; set; }
}
