/*
 * One piece of equipment as the player owns it: its levels and rank, its upgrade values, its
 * modifiers and the heroes it is tied to. PlayerGachaInventorySave holds the list.
 */
using Brevane.Tarnwick.Data.Models;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class GachaItemInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public int BaseLevel { get; set; }

    [JsonProperty]
    public int Level { get; set; }

    [JsonProperty]
    public int Rank { get; set; }

    [JsonProperty]
    public int LimitBreakLevel { get; set; }

    [JsonProperty]
    public int MaxLevel { get; set; }

    [JsonProperty]
    public float CurrentUpgradeValue { get; set; }

    [JsonProperty]
    public float TargetUpgradeValue { get; set; }

    [JsonProperty]
    public string? HeroId { get; set; }

    /// <summary>
    /// Neither modifier list has a setter, so code that copies or changes an item has to fill the
    /// existing lists.
    /// </summary>
    [JsonProperty]
    public List<CharacteristicModifier> AdditionalCharacteristics { get; } = [];

    [JsonProperty]
    public List<CharacteristicModifier> NextLvlCharacteristics { get; } = [];

    [JsonProperty]
    public bool IsSecondWeapon { get; set; }

    [JsonProperty]
    public bool IsNewItem { get; set; }

    [JsonProperty]
    public string? OnlyForHeroId { get; set; }

    /// <summary>
    /// Stored under this explicit key, not the property's name; with another key, the value in
    /// existing saves would not be found.
    /// </summary>
    [JsonProperty("_usedByHero")]
    public string? UsedByHero { get; set; }
}
