/*
 * Holds ids of abilities and effects as compile-time constants, so they can stand in case labels
 * and attributes. An assembly that uses one copies its value, and must be rebuilt when it changes.
 */
namespace Brevane.Tarnwick.Data.Models.Skills;

public static class AbilityConstants
{
    public const string JumpAbilityId = "ability.jump";
    /// <summary>
    /// Has capitals, unlike its neighbours; string equality tells case apart, so data must spell it
    /// exactly so.
    /// </summary>
    public const string AbilityFireBreath = "ability.artifact.FireBreath";
    public const string BurningEffect = "effect.burning";
    public const string AbilityPoison = "ability.artifact.poison";
    public const string PoisoningEffect = "effect.poisoning";
    public const string AbilityPowerArrow = "ability.power.arrow";
    public const string AcidTrailEffect = "effect.acid.trail";
    public const string GreenSlimeToxicPassiveAbility = "green.slime.ability.passive.toxic";
    public const string GreenSlimeRedToxicPassiveAbility = "green.slime.red.ability.passive.toxic";
    public const string GreenSlimeAcidTrailPassiveAbility = "green.slime.ability.passive.acid.trail";
}
