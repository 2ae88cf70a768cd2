/*
 * Keeps the list of lootboxes, each of which carries its own slot rewards; it starts empty.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class LootboxPoolSave : ISave
{
    public string Id => "LootboxesPools";

    public bool IsTypeJson => true;

    [JsonProperty]
    public List<LootboxPoolInfo> RewardsPools { get; set; } = [];
}
