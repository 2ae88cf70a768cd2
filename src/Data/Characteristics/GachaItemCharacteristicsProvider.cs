/*
 * Turns the balance values of a piece of equipment into flat modifiers, one for each
 * characteristic whose value is above zero.
 */
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Data.Characteristics;

public interface IGachaItemCharacteristicsProvider
{
    /// <summary>What a piece of equipment adds to its wearer.</summary>
    IReadOnlyCollection<CharacteristicModifier> GetCharacteristics(IEquipmentBalanceModel equipmentBalanceModel);
}

public sealed class GachaItemCharacteristicsProvider : IGachaItemCharacteristicsProvider
{
    /// <summary>
    /// Builds new modifiers on each call. UnitCharacteristicManager removes by reference, so the
    /// caller must keep this result to take the same modifiers off again.
    /// </summary>
    public IReadOnlyCollection<CharacteristicModifier> GetCharacteristics(IEquipmentBalanceModel equipmentBalanceModel) =>
    [
        .. from type in Enum.GetValues<CharacteristicsType>()
           let value = equipmentBalanceModel.GetValue(type)
           where value > 0
           select new CharacteristicModifier(value, type, CharacteristicModifierType.AddToBase),
    ];
}
