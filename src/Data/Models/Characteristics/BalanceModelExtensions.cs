using Brevane.Tarnwick.Data.Models.Items;
using static Brevane.Tarnwick.Data.Models.CharacteristicsType;

namespace Brevane.Tarnwick.Data.Models;

/// <summary>Looks up what a row of heroes, enemies or equipment says about one characteristic; 0 if it says nothing.</summary>
public static class BalanceModelExtensions
{
    private static readonly CharacteristicsType[] All = [.. Enum.GetValues<CharacteristicsType>().Where(type => type != None)];

    public static float GetValue(this IHeroTestBalanceModel model, CharacteristicsType type) => type switch
    {
        HealthRecovery => model.HealthRecovery,
        HealthEffectMultiplier => model.HealthEffectMultiplier,
        ReCharge => model.ReCharge,
        MinReCharge => model.MinReCharge,
        Luck => model.Luck,
        ExpMultiplier => model.ExpMultiplier,
        AttackRange => model.AttackRange,
        _ => GetSharedValue(model, model, model, type),
    };

    public static float GetValue(this IEnemyTestBalanceModel model, CharacteristicsType type) => GetSharedValue(model, model, model, type);

    public static float GetValue(this IEquipmentBalanceModel model, CharacteristicsType type) => type switch
    {
        HealthRecovery => model.HealthRecovery,
        HealthEffectMultiplier => model.HealthEffectMultiplier,
        ReCharge => model.ReCharge,
        MinReCharge => model.MinReCharge,
        Luck => model.Luck,
        ExpMultiplier => model.ExpMultiplier,
        _ => GetSharedValue(model, model, model, type),
    };

    public static IEnumerable<CharacteristicDto> MapToStatDtos(this IHeroTestBalanceModel model) =>
        All.Select(type => new CharacteristicDto(type, model.GetValue(type)));

    public static IEnumerable<CharacteristicDto> MapToStatDtos(this IEnemyTestBalanceModel model) =>
        All.Select(type => new CharacteristicDto(type, model.GetValue(type)));

    private static float GetSharedValue(
        IDamagesModel damages, IResistsModel resists, IBaseCharacteristicsModel others, CharacteristicsType type) => type switch
        {
            BaseDamage => damages.BaseDamage,
            FireDamage => damages.FireDamage,
            FrostDamage => damages.FrostDamage,
            ElectricityDamage => damages.ElectricityDamage,
            AcidDamage => damages.AcidDamage,
            SpecialDamage => damages.SpecialDamage,
            HeavyDamage => damages.HeavyDamage,
            BodyDamage => damages.BodyDamage,
            BaseResist => resists.BaseResist,
            FireResist => resists.FireResist,
            FrostResist => resists.FrostResist,
            ElectricityResist => resists.ElectricityResist,
            AcidResist => resists.AcidResist,
            SpecialResist => resists.SpecialResist,
            HeavyResist => resists.HeavyResist,
            BodyResist => resists.BodyResist,
            BleedingResist => resists.BleedingResist,
            StunResist => resists.StunResist,
            TrapsResists => resists.TrapsResist,
            CritChance => others.CritChance,
            CritMultiplier => others.CritMultiplier,
            Health => others.Health,
            Armor => others.Armor,
            MoveSpeed => others.MoveSpeed,
            _ => 0,
        };
}
