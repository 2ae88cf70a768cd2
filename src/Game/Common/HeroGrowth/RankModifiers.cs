using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>What heroes get for their ranks.</summary>
internal static class RankModifiers
{
    private static readonly (int Rank, CharacteristicModifier Modifier)[] All =
    [
        (1, new(.05f, CharacteristicsType.TrapsResists, CharacteristicModifierType.AddToBase)),
        (3, new(5, CharacteristicsType.AmmoSkillSpeed, CharacteristicModifierType.AddToBase)),
    ];

    /// <param name="before">The rank whose modifiers the hero has already.</param>
    public static void AddRankModifiers(this IUnitCharacteristicManager hero, int before, int now)
    {
        foreach (var (rank, modifier) in All)
            if (rank > before && rank <= now) hero.AddAModifier(modifier);
    }
}
