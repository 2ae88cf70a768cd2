namespace Brevane.Tarnwick.Abilities;

/// <summary>What a unit casts by itself whenever it can.</summary>
public sealed record CharacterPassiveAbilities(IAbilityInteractor[] Abilities);
