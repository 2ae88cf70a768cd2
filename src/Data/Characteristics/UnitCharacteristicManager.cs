/*
 * Holds a live value for each characteristic of one unit, computed from a base and a list of
 * modifiers. Each change of base or modifiers goes through Find to one Characteristic, which
 * recomputes its value at once. Readers either take the current number or hold the reactive
 * property and see later changes.
 */
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Models;
using R3;

namespace Brevane.Tarnwick.Data.Characteristics;

public sealed class UnitCharacteristicManager : IUnitCharacteristicManager
{
    /// <summary>
    /// Filled for all types but None up front, so a characteristic without a base reads 0 instead
    /// of failing.
    /// </summary>
    private readonly Dictionary<CharacteristicsType, Characteristic> _characteristics =
        Enum.GetValues<CharacteristicsType>().Where(type => type != CharacteristicsType.None).ToDictionary(type => type, _ => new Characteristic());

    private readonly CharacteristicDto[] _damages = new CharacteristicDto[CharacteristicSets.DamageStats.Count];

    public void SetBaseValue(CharacteristicsType characteristicsType, float value) => Find(characteristicsType).SetBase(value);

    /// <summary>
    /// Types that are not listed keep their old base, and of two entries for one type the last
    /// wins.
    /// </summary>
    public void ReInitializeBaseStats(IEnumerable<CharacteristicDto> baseStats)
    {
        foreach (var (type, value) in baseStats) SetBaseValue(type, value);
    }

    public void AddAModifier(ICharacteristicModifier modifier) => Find(modifier.CharacteristicsType).Add(modifier);

    public void RemoveModifier(ICharacteristicModifier modifier) => Find(modifier.CharacteristicsType).Remove(modifier);

    public ReadOnlyReactiveProperty<float> GetStatRx(CharacteristicsType characteristicsType) => Find(characteristicsType).Value;

    public IReadOnlyList<ReadOnlyReactiveProperty<float>> AllDamageStatsRx() => [.. CharacteristicSets.DamageStats.Select(GetStatRx)];

    /// <summary>
    /// Overwrites the shared array in place, so a caller who wants to keep the numbers must copy
    /// them before the next call.
    /// </summary>
    public CharacteristicDto[] AllDamageStats()
    {
        for (var index = 0; index < _damages.Length; index++) _damages[index] = ValueOf(CharacteristicSets.DamageStats[index]);
        return _damages;
    }

    public IReadOnlyList<CharacteristicDto> AllResistStats() => [.. CharacteristicSets.ResistStats.Select(ValueOf)];

    private CharacteristicDto ValueOf(CharacteristicsType type) => new(type, Find(type).Value.CurrentValue);

    private Characteristic Find(CharacteristicsType type) =>
        _characteristics.TryGetValue(type, out var found)
            ? found
            : throw new ArgumentException($"Характеристика {type} не задана. Name one of CharacteristicsType, but not None.");

    /// <summary>
    /// With base 100, a share of 0.2 and a flat 15 the value is 100 + 20 + 15 = 135. Two shares of
    /// 0.2 give 140, not 144, as they do not build on each other.
    /// </summary>
    private sealed class Characteristic
    {
        private readonly List<ICharacteristicModifier> _modifiers = [];
        private float _base;

        public Rx<float> Value { get; } = new(0);

        public void SetBase(float value)
        {
            _base = value;
            Recompute();
        }

        public void Add(ICharacteristicModifier modifier)
        {
            _modifiers.Add(modifier);
            Recompute();
        }

        public void Remove(ICharacteristicModifier modifier)
        {
            // Compares by reference, so an equal modifier from another source stays. One that was
            // never added changes nothing, and one added twice goes entirely.
            _modifiers.RemoveAll(other => ReferenceEquals(other, modifier));
            Recompute();
        }

        // Shares count from the base alone, whatever else is added.
        private void Recompute() => Value.Value = _base + _modifiers.Sum(modifier =>
            modifier.ModifierType == CharacteristicModifierType.ProductOfBase ? _base * modifier.Value : modifier.Value);
    }
}
