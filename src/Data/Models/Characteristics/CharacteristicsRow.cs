/*
 * Holds the figures shared by several tables once, so that each concrete row adds only its own
 * columns. It implements the three characteristic interfaces, and the derived records satisfy them
 * by inheritance. Values are set only while a row is created; a changed row is made as a copy
 * using a with expression.
 */
namespace Brevane.Tarnwick.Data.Models;

/// <summary>The part that the tables of heroes, enemies and equipment have in common.</summary>
public abstract record CharacteristicsRow : IDamagesModel, IResistsModel, IBaseCharacteristicsModel
{
    /// <summary>
    /// Here and below, a figure that isn't set stays 0, with no sign that it was missing.
    /// </summary>
    public float Power { get; init; }

    public float BaseDamage { get; init; }
    public float FireDamage { get; init; }
    public float FrostDamage { get; init; }
    public float ElectricityDamage { get; init; }
    public float AcidDamage { get; init; }
    public float SpecialDamage { get; init; }
    public float HeavyDamage { get; init; }
    public float BodyDamage { get; init; }

    public float BaseResist { get; init; }
    public float FireResist { get; init; }
    public float FrostResist { get; init; }
    public float ElectricityResist { get; init; }
    public float AcidResist { get; init; }
    public float SpecialResist { get; init; }
    public float HeavyResist { get; init; }
    public float BodyResist { get; init; }
    public float TrapsResist { get; init; }
    public float BleedingResist { get; init; }
    public float StunResist { get; init; }

    public float CritChance { get; init; }
    public float CritMultiplier { get; init; }
    public float Health { get; init; }
    public float Armor { get; init; }
    public float MoveSpeed { get; init; }
}
