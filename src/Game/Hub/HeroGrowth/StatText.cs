using System.Globalization;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Writes characteristics, alike on all pages, and as the player's language writes numbers.</summary>
internal sealed class StatText(NumberFormatInfo format)
{
    private const int Hundred = 100;   // from there on nobody asks for tenths

    public string Of(PassiveModel line) => Of(line.Value, line.IsPercentage);

    public string Of(CharacteristicsType type, float value) => Of(value, CharacteristicSets.PercentageStats.Contains(type));

    public string Of(float value) => value.ToString(value < Hundred ? "0.#" : "0", format);

    /// <summary>A value, and by how much it has just changed.</summary>
    public string Of(float value, float change) =>
        change == 0 ? Of(value) : $"{Of(value)} <color={(change > 0 ? HeroStrength.Better : HeroStrength.Worse)}>{OfChange(change)}</color>";

    /// <summary>Also the least gain is one that the player has paid for.</summary>
    public string OfChange(float change) => change.ToString("+0.#;-0.#", format);

    /// <summary>How many the player owns of something.</summary>
    public string OfStack(long quantity) => quantity.ToReadable(language: format);

    private string Of(float value, bool isPercentage) => isPercentage ? Of(value * 100) + "%" : Of(value);
}
