using Brevane.Tarnwick.Inventory;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

/// <summary>What the player owns.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class PlayerGachaInventorySave : ILargeSave
{
    /// <summary>
    /// The lists take this only as their starting capacity and would grow past it, so whoever adds
    /// items has to check the limit.
    /// </summary>
    public const int InventoryLimit = 500;

    public string Id => "GachaInventory";

    [JsonProperty]
    public List<GachaItemInfo> GachaItemsInfos { get; } = new(InventoryLimit);

    [JsonProperty]
    public List<ConsumableItemInfo> ConsumableItems { get; } = new(InventoryLimit);

    public int CurrentInventoryLimit => InventoryLimit;

    /// <summary>
    /// The copy gets lists of its own, so adding or removing items in one inventory leaves the
    /// other as it was.
    /// </summary>
    public ISave Copy()
    {
        var copy = new PlayerGachaInventorySave();
        foreach (var item in GachaItemsInfos) copy.GachaItemsInfos.Add(item.Copy());
        foreach (var stack in ConsumableItems) copy.ConsumableItems.Add(stack.Copy());
        return copy;
    }
}
