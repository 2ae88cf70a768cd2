/*
 * Snapshot of an item with what is needed to show and use it, made from a model by Of and kept in
 * PlayerItemsLevelSave.
 */
using Brevane.Tarnwick.Data.Models.Items;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class ItemInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public uint Quantity { get; set; }

    [JsonProperty]
    public string? IconName { get; set; }

    [JsonProperty]
    public string? SkillId { get; set; }

    [JsonProperty]
    public float Cooldown { get; set; }

    /// <summary>
    /// Written by name, not number: members of the enum can change order, but renaming one breaks
    /// saves that hold the old name.
    /// </summary>
    [JsonProperty]
    [JsonConverter(typeof(StringEnumConverter))]
    public ItemUsingRule ItemUsingRule { get; set; }

    public static ItemInfo Of(IItemModel model, uint quantity = 1) => new()
    {
        Id = model.Id,
        Quantity = quantity,
        IconName = model.IconName,
        SkillId = model.SkillId,
        Cooldown = model.Cooldown,
        ItemUsingRule = model.ItemUsingRule,
    };
}
