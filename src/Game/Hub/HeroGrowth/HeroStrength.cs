using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>The two numbers that say most about a hero. Attack is the sum of all kinds of damage.</summary>
internal readonly record struct HeroStrength(float Health, float Attack)
{
    public const string Better = "#A5EC5A", Worse = "#FF8A7C";

    public HeroStrength(IUnitCharacteristicManager hero)
        : this(Tenths(hero.GetStatRx(CharacteristicsType.Health).CurrentValue), Tenths(hero.AllDamageStats().Sum(damage => damage.Value)))
    {
    }

    /// <summary>What his level alone gives a hero.</summary>
    public HeroStrength(IHeroTestBalanceModel row) : this(row.GetValue(CharacteristicsType.Health), CharacteristicSets.DamageStats.Sum(row.GetValue))
    {
    }

    private static float Tenths(float value) => MathF.Round(value, 1);
}
