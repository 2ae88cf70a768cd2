using System.Globalization;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Writes a characteristic, alike on all pages.</summary>
internal static class StatText
{
    private const int Hundred = 100;   // from there on nobody asks for tenths

    public static string Of(CharacteristicsType type, float value) => Of(value, CharacteristicSets.PercentageStats.Contains(type));

    public static string Of(float value, bool isPercentage) => isPercentage ? Of(value * 100) + "%" : Of(value);

    public static string Of(float value) => value.ToString(value < Hundred ? "0.#" : "0", CultureInfo.InvariantCulture);
}
