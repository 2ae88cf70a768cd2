using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Brevane.Tarnwick.Data.Models;

public enum CharacteristicModifierType { AddToBase, ProductOfBase }

public interface ICharacteristicModifier
{
    float Value { get; }

    CharacteristicsType CharacteristicsType { get; }

    CharacteristicModifierType ModifierType { get; }
}

/// <summary>Changes one characteristic as long as it is applied. Two of the same value are still two: they are told apart by identity.</summary>
public sealed class CharacteristicModifier(float value, CharacteristicsType characteristicsType, CharacteristicModifierType modifierType)
    : ICharacteristicModifier
{
    public float Value => value;

    [JsonConverter(typeof(StringEnumConverter))]
    public CharacteristicsType CharacteristicsType => characteristicsType;

    public CharacteristicModifierType ModifierType => modifierType;
}
