using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Newtonsoft.Json;
using R3;

namespace Brevane.Tarnwick.Inventory;

/// <summary>A piece of equipment. Lies in the save.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class GachaItemInfo : IInventoryItem
{
    private const int LimitBreakStep = 10;

    private readonly Rx<bool> _isEquipped = new(false);

    [JsonProperty]
    public string Id { get; set; } = "";

    /// <summary>The level that it was found at.</summary>
    [JsonProperty]
    public int BaseLevel { get; set; }

    [JsonProperty]
    public int Level { get; set; }

    [JsonProperty]
    public int Rank { get; set; }

    /// <summary>The end of the ten levels that it is in.</summary>
    [JsonProperty]
    public int LimitBreakLevel => LimitAt(Level);

    [JsonProperty]
    public int MaxLevel => Rank * LimitBreakStep;

    [JsonProperty]
    public float CurrentUpgradeValue { get; set; }

    [JsonProperty]
    public float TargetUpgradeValue { get; set; }

    /// <summary>What it adds to its wearer.</summary>
    [JsonProperty]
    public List<CharacteristicModifier> AdditionalCharacteristics { get; private set; } = [];

    /// <summary>What it will add one level on. Nothing at the last.</summary>
    [JsonProperty]
    public List<CharacteristicModifier> NextLvlCharacteristics { get; private set; } = [];

    /// <summary>Worn in the second place for weapons.</summary>
    [JsonProperty]
    public bool IsSecondWeapon { get; set; }

    [JsonProperty]
    public bool IsNewItem { get; set; }

    /// <summary>The only hero who can wear it, or nothing.</summary>
    [JsonProperty]
    public string? OnlyForHeroId { get; set; }

    /// <summary>Who wears it, or nothing.</summary>
    [JsonProperty]
    public string? UsedByHero
    {
        get;
        set
        {
            field = value;
            _isEquipped.Value = !string.IsNullOrEmpty(value);
        }
    }

    /// <summary>The only name that older saves have for it.</summary>
    [JsonProperty("_usedByHero")]
    private string? Wearer { get => UsedByHero; set => UsedByHero = value; }

    /// <summary>Kept as it was read: who wears it says <see cref="UsedByHero"/>.</summary>
    [JsonProperty]
    private string? HeroId { get; set; }

    /// <summary>Its row of the tables. Only equipment that has one is ever given out by the inventory.</summary>
    public IEquipmentBalanceModel EquipmentBalancedModel { get; set; } = null!;

    public QualityType Quality => Qualities.Of(Rank);

    public bool CanEnhance => Level < MaxLevel;

    /// <summary>How often it has got past ten levels. Each time turns a star to gold.</summary>
    public int PassedLimits => (CanEnhance ? Level - 1 : Level) / LimitBreakStep;

    public bool IsEquipped => _isEquipped.Value;

    public ReadOnlyReactiveProperty<bool> IsEquippedRx => _isEquipped;

    public bool IsEquippedByHero(string heroId) => IsEquipped && UsedByHero == heroId;

    /// <summary>As it is now, to be written later.</summary>
    public GachaItemInfo Copy()
    {
        var copy = (GachaItemInfo)MemberwiseClone();
        (copy.AdditionalCharacteristics, copy.NextLvlCharacteristics) = ([.. AdditionalCharacteristics], [.. NextLvlCharacteristics]);
        return copy;
    }

    public static int LimitAt(int level) => ((level - 1) / LimitBreakStep + 1) * LimitBreakStep;
}
