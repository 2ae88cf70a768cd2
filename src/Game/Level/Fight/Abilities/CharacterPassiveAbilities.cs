namespace Brevane.Tarnwick.Abilities;

/// <summary>What a unit casts by itself whenever it can.</summary>
internal sealed record CharacterPassiveAbilities(IAbilityInteractor[] Abilities);
