namespace Brevane.Tarnwick.Data.ECS;

public record struct HealthModifier(string Id, float PercentageValue = 0, float AbsoluteValue = 0, bool IsApplied = false) : IBufferElement;

public readonly record struct RemoveHealthModifier(string Id) : IComponent;

public struct ResetHealthModifierTag : IComponent;

public record struct DamageModifier(string Id, float PercentageValue = 0, float AbsoluteValue = 0, bool IsApplied = false) : IBufferElement;

public readonly record struct RemoveDamageModifier(string Id) : IComponent;

public struct ResetDamageModifierTag : IComponent;

/// <summary>Every shot deals a share of its damage once more, as another element.</summary>
public readonly record struct TotalDamageModifier(string Id, DamageType DamageType, float Percent) : IBufferElement;

/// <summary>A share that is added to a unit's speed, under a name by which it is found again.</summary>
public readonly record struct MoveSpeedMultiplierModifier(string Id, float BoostPercentage) : IBufferElement;

/// <summary>The share that an effect adds to the speed of those whom it meets.</summary>
public record struct EffectSpeedModifier(float SpeedModifier) : IComponent;

public struct EffectSpeedModifierAppliedTag : IComponent;

public record struct AttackSpeedMultiplierModifierPercentage(float Value) : IBufferElement;

public struct ResetAttackSpeedMultiplierTag : IComponent;

/// <summary>A heal as a share of the greatest health.</summary>
public record struct HealPercentage(float Value) : IBufferElement;

/// <summary>A heal in points.</summary>
public record struct HealAbsolut(float Value) : IBufferElement;

/// <summary>The passive abilities of an enemy, three at most.</summary>
public readonly record struct CharacterPassiveAbilitiesIds : IComponent
{
    public const int Most = 3;

    private readonly string[]? _ids;

    public CharacterPassiveAbilitiesIds(IEnumerable<string> skillIds) => _ids = [.. skillIds.Take(Most)];

    public IReadOnlyList<string> AbilitiesIds => _ids ?? [];
}
