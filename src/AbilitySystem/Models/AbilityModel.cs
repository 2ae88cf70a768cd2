namespace Brevane.Tarnwick.Abilities;

public enum AbilityType { BaseAttack, Special, Shift }

/// <summary>What an ability is: when it may be cast, how long it then rests, and what it does.</summary>
/// <param name="CastPredicates">All must hold.</param>
/// <param name="Cooldown">In seconds.</param>
public sealed record AbilityModel(
    string Id,
    AbilityType AbilityType,
    float Cooldown,
    IReadOnlyList<IUsingPredicateModel> CastPredicates,
    IReadOnlyList<EffectModel> Effects,
    AbilityDescriptionModel? DescriptionModel = null)
{
    /// <summary>Whom each effect is meant for, and the area in which it acts, or null.</summary>
    public IEnumerable<ITargetModel?> AllEffectTargetModels()
    {
        foreach (var effect in Effects)
        {
            yield return effect.TargetModel;
            yield return effect.InvokePredicate.OfType<EffectAreaCatchTargetTriggerModel>().FirstOrDefault()?.AreaBasedTargetModel;
        }
    }
}

/// <param name="AbilityIcon">The name of its picture.</param>
/// <param name="DescriptionKey">The key of a text, as is <paramref name="NameKey"/>.</param>
public sealed record AbilityDescriptionModel(string AbilityIcon, string DescriptionKey, string NameKey);
