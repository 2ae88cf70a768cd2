using System.Globalization;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>The two numbers that say most about a hero. Attack is the sum of all kinds of damage.</summary>
internal readonly record struct HeroStrength(float Health, float Attack)
{
    public HeroStrength(IUnitCharacteristicManager hero)
        : this(MathF.Round(hero.GetStatRx(CharacteristicsType.Health).CurrentValue), MathF.Round(hero.AllDamageStats().Sum(damage => damage.Value)))
    {
    }

    public static string Text(float value) => value.ToString(CultureInfo.InvariantCulture);
}
