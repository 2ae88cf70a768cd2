/*
 * Sorts damage types for combat and display: one method tells whether a type counts as physical,
 * the other picks the key of its colour. Both are pure functions of the enum value.
 */
namespace Brevane.Tarnwick.Data.Models;

public static class DamageTypeExtensions
{
    /// <summary>
    /// Also the key for Default, and for whatever type GetColorKey doesn't list, so a newly added
    /// type shows in this colour until it gets a case of its own.
    /// </summary>
    public const string BaseDamageColorKey = "color.popup.damage.physical";
    public const string FireDamageColorKey = "color.popup.damage.fire";
    public const string FrostDamageColorKey = "color.popup.damage.frost";
    public const string ElectricityDamageColorKey = "color.popup.damage.electricity";
    public const string AcidDamageColorKey = "color.popup.damage.acid";
    public const string SpecialDamageColorKey = "color.popup.damage.special";
    public const string HeavyDamageColorKey = "color.popup.damage.heavy";
    public const string BodyDamageColorKey = "color.popup.damage.body";

    /// <summary>
    /// Body counts as physical although it has a colour of its own; Heavy does not count.
    /// </summary>
    public static bool IsPhysical(this DamageType type) => type is DamageType.Default or DamageType.Base or DamageType.Body;

    /// <summary>The colour of the numbers that show such damage.</summary>
    public static string GetColorKey(this DamageType type) => type switch
    {
        DamageType.Fire => FireDamageColorKey,
        DamageType.Frost => FrostDamageColorKey,
        DamageType.Electricity => ElectricityDamageColorKey,
        DamageType.Acid => AcidDamageColorKey,
        DamageType.Special => SpecialDamageColorKey,
        DamageType.Heavy => HeavyDamageColorKey,
        DamageType.Body => BodyDamageColorKey,
        _ => BaseDamageColorKey,
    };
}
