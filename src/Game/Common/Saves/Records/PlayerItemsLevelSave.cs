/*
 * Holds the one item in the active slot; null means an empty slot, also after a reset.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class PlayerItemsLevelSave : ILevelSave
{
    public string Id => "PlayerItemsSave";

    [JsonProperty]
    public ItemInfo? ActiveSlotItem { get; set; }

    public void ResetToDefaults() => ActiveSlotItem = null;
}
