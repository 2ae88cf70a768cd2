using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.HeroGrowth;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Writes what equipment adds to a characteristic.</summary>
internal sealed class CharacteristicDescriptionService(StatText numbers)
{
    private const string SimpleTemplate = "+{0}", UpgradeTemplate = "+{0}    <color=#5AFF5A>>    +{1}";

    /// <param name="nextLvl">What it will add one level on, if there is one.</param>
    public string ConfigureDescription(ICharacteristicModifier characteristicModifier, ICharacteristicModifier? nextLvl) =>
        nextLvl?.Value > characteristicModifier.Value
            ? string.Format(UpgradeTemplate, Text(characteristicModifier), Text(nextLvl))
            : string.Format(SimpleTemplate, Text(characteristicModifier));

    private string Text(ICharacteristicModifier modifier) => numbers.Of(modifier.CharacteristicsType, modifier.Value);
}
