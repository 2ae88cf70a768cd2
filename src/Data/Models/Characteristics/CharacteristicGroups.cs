/*
 * Splits the figures of a fighter into groups, so that code can ask for damage, resistance or
 * general figures without knowing whose row it reads. CharacteristicsRow implements the first
 * three groups, and the hero's row adds the fourth.
 */
namespace Brevane.Tarnwick.Data.Models;

public interface IDamagesModel
{
    float BaseDamage { get; }
    float FireDamage { get; }
    float FrostDamage { get; }
    float ElectricityDamage { get; }
    float AcidDamage { get; }
    float SpecialDamage { get; }
    float HeavyDamage { get; }
    float BodyDamage { get; }
}

/// <summary>Shares of a hit that are kept away, by what dealt it.</summary>
public interface IResistsModel
{
    /// <summary>
    /// Traps, bleeding and stun have a resistance here but no matching figure in IDamagesModel, so
    /// the two groups can't be paired member by member.
    /// </summary>
    float BaseResist { get; }
    float FireResist { get; }
    float FrostResist { get; }
    float ElectricityResist { get; }
    float AcidResist { get; }
    float SpecialResist { get; }
    float HeavyResist { get; }
    float BodyResist { get; }
    float TrapsResist { get; }
    float BleedingResist { get; }
    float StunResist { get; }
}

public interface IBaseCharacteristicsModel
{
    /// <summary>A rating of the whole row.</summary>
    float Power { get; }

    float CritChance { get; }
    float CritMultiplier { get; }
    float Health { get; }
    float Armor { get; }
    float MoveSpeed { get; }
}

/// <summary>
/// Extends the common group, so a hero's row can be passed wherever the base figures are wanted.
/// </summary>
public interface IHeroBaseCharacteristicsModel : IBaseCharacteristicsModel
{
    float HealthRecovery { get; }
    float HealthEffectMultiplier { get; }
    float Luck { get; }
    float ExpMultiplier { get; }
}
