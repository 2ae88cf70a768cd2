/*
 * Describes a lasting gift by its id, the one stat that it changes and its icon. It carries no
 * amount, so the size of the change is not found here.
 */
namespace Brevane.Tarnwick.Data.Models.Skills;

/// <summary>What a lasting gift of a run changes.</summary>
public enum AbilityType { None, HealthModifier, DamageModifier, MovementSpeedModifier, AttackSpeedModifier }

public interface IAbilityEntity : IIdHolder<string>
{
    AbilityType AbilityType { get; }
    string IconName { get; }
    bool AffectsAnimator { get; }
}

public sealed record AbilityEntity(string Id, AbilityType AbilityType, string IconName, bool AffectsAnimator) : IAbilityEntity;
