using Brevane.Tarnwick.Data.Models;
using R3;

namespace Brevane.Tarnwick.Data.Characteristics;

/// <summary>What a hero or an enemy is good at: a base for each characteristic, and what changes it.</summary>
public interface IUnitCharacteristicManager
{
    void SetBaseValue(CharacteristicsType characteristicsType, float value);

    /// <summary>Sets the bases anew. Modifiers stay.</summary>
    void ReInitializeBaseStats(IEnumerable<CharacteristicDto> baseStats);

    void AddAModifier(ICharacteristicModifier modifier);

    /// <summary>Takes away the very modifier that was added.</summary>
    void RemoveModifier(ICharacteristicModifier modifier);

    ReadOnlyReactiveProperty<float> GetStatRx(CharacteristicsType characteristicsType);

    IReadOnlyList<ReadOnlyReactiveProperty<float>> AllDamageStatsRx();

    /// <summary>The same array each time, since every shot asks for it.</summary>
    CharacteristicDto[] AllDamageStats();

    IReadOnlyList<CharacteristicDto> AllResistStats();
}
