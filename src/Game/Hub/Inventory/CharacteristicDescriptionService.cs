using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.HeroGrowth;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Writes what equipment adds to a characteristic.</summary>
internal static class CharacteristicDescriptionService
{
    private const string SimpleTemplate = "+{0}", UpgradeTemplate = "+{0}    <color=#5AFF5A>>    +{1}";

    /// <param name="nextLvl">What it will add one level on, if there is one.</param>
    public static string ConfigureDescription(ICharacteristicModifier characteristicModifier, ICharacteristicModifier? nextLvl) =>
        nextLvl?.Value > characteristicModifier.Value
            ? string.Format(UpgradeTemplate, Text(characteristicModifier), Text(nextLvl))
            : string.Format(SimpleTemplate, Text(characteristicModifier));

    private static string Text(ICharacteristicModifier modifier) => StatText.Of(modifier.CharacteristicsType, modifier.Value);
}
