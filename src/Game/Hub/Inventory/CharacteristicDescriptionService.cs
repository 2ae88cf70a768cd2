using System.Globalization;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Writes what equipment adds to a characteristic.</summary>
internal static class CharacteristicDescriptionService
{
    private const string SimpleTemplate = "+{0}", UpgradeTemplate = "+{0}    <color=#5AFF5A>>    +{1}";
    private const string ComparisonTemplate = "{0}  >  <color={2}>{1}</color>", Better = "#5AFF5A", Worse = "#FF8A7C", Equal = "#FFFFFF";

    /// <param name="nextLvl">What it will add one level on, if there is one.</param>
    public static string ConfigureDescription(ICharacteristicModifier characteristicModifier, ICharacteristicModifier? nextLvl) =>
        nextLvl?.Value > characteristicModifier.Value
            ? string.Format(UpgradeTemplate, Text(characteristicModifier), Text(nextLvl))
            : string.Format(SimpleTemplate, Text(characteristicModifier));

    /// <summary>What is worn now, and what would take its place.</summary>
    public static string Compare(CharacteristicsType type, float worn, float other) =>
        string.Format(ComparisonTemplate, Text(type, worn), Text(type, other), other > worn ? Better : other < worn ? Worse : Equal);

    private static string Text(ICharacteristicModifier modifier) => Text(modifier.CharacteristicsType, modifier.Value);

    private static string Text(CharacteristicsType type, float value) => CharacteristicSets.PercentageStats.Contains(type)
        ? (value * 100).ToString("0.#", CultureInfo.InvariantCulture) + "%"
        : value.ToString("0.#", CultureInfo.InvariantCulture);
}
