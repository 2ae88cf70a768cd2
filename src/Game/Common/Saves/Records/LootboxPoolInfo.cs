/*
 * Describes one lootbox of a pool: its type, its complete and repeat flags and the rewards of its
 * slots. The type is written by name, so renaming an enum member breaks old saves.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class LootboxPoolInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    [JsonConverter(typeof(StringEnumConverter))]
    public LootboxTypes LootboxType { get; set; }

    [JsonProperty]
    public bool IsComplete { get; set; }

    [JsonProperty]
    public bool IsRepeat { get; set; }

    [JsonProperty]
    public List<LootboxSlotReward> RewardsPools { get; set; } = [];
}
