/*
 * Groups characteristics into attack, resistance and percentage sets. The two maps are the source:
 * the lists take their keys, and the percentage set takes in the resistance list. Static fields
 * are initialised from top to bottom, so each must stay below the one it reads, or it would find
 * null.
 */
using Brevane.Tarnwick.Data.Models;
using static Brevane.Tarnwick.Data.Models.CharacteristicsType;

namespace Brevane.Tarnwick.Data.Characteristics;

/// <summary>Which characteristics belong together, and which element of damage they stand for.</summary>
public static class CharacteristicSets
{
    /// <summary>Special damage is not among them: only power shots deal it.</summary>
    public static readonly IReadOnlyDictionary<CharacteristicsType, DamageType> AttackStatDamageMap = new Dictionary<CharacteristicsType, DamageType>
    {
        [BaseDamage] = DamageType.Base,
        [FireDamage] = DamageType.Fire,
        [FrostDamage] = DamageType.Frost,
        [ElectricityDamage] = DamageType.Electricity,
        [AcidDamage] = DamageType.Acid,
        [HeavyDamage] = DamageType.Heavy,
        [BodyDamage] = DamageType.Body,
    };

    /// <summary>
    /// Has one entry more than the attack map, since special damage can be resisted although no
    /// attack characteristic stands for it.
    /// </summary>
    public static readonly IReadOnlyDictionary<CharacteristicsType, DamageType> ResistStatDamageMap = new Dictionary<CharacteristicsType, DamageType>
    {
        [BaseResist] = DamageType.Base,
        [FireResist] = DamageType.Fire,
        [FrostResist] = DamageType.Frost,
        [ElectricityResist] = DamageType.Electricity,
        [AcidResist] = DamageType.Acid,
        [SpecialResist] = DamageType.Special,
        [HeavyResist] = DamageType.Heavy,
        [BodyResist] = DamageType.Body,
    };

    /// <summary>
    /// UnitCharacteristicManager sizes and fills its damage array by this list, so a new entry in
    /// the attack map reaches every shot's damage without further change there.
    /// </summary>
    public static readonly IReadOnlyList<CharacteristicsType> DamageStats = [.. AttackStatDamageMap.Keys];

    /// <summary>
    /// A resistance added to its map is also shown as per cent, because PercentageStats spreads
    /// this list.
    /// </summary>
    public static readonly IReadOnlyList<CharacteristicsType> ResistStats = [.. ResistStatDamageMap.Keys];

    /// <summary>Shares, which are shown as per cent.</summary>
    public static readonly IReadOnlySet<CharacteristicsType> PercentageStats =
        new HashSet<CharacteristicsType>(
            [CritChance, CritMultiplier, .. ResistStats, BleedingResist, StunResist, TrapsResists, HealthEffectMultiplier, Luck, ExpMultiplier]);
}
