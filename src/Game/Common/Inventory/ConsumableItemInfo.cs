using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Items;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Inventory;

/// <summary>A stack of scrolls, tokens or the like. Lies in the save.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class ConsumableItemInfo : IInventoryItem
{
    [JsonProperty]
    public string Id { get; set; } = "";

    [JsonProperty]
    public int Level { get; set; }

    [JsonProperty]
    public int Rank { get; set; }

    [JsonProperty]
    public int Quantity { get; set; }

    [JsonProperty]
    public bool IsNewItem { get; set; }

    /// <summary>Its row of the tables. Only stacks that have one are ever given out by the inventory.</summary>
    public IConsumableItemModel Model { get; set; } = null!;

    public QualityType Quality => Qualities.Of(Rank);

    /// <summary>As it is now, to be written later.</summary>
    public ConsumableItemInfo Copy() => (ConsumableItemInfo)MemberwiseClone();
}
