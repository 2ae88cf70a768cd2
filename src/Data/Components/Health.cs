using Brevane.Engine.Reactive;

namespace Brevane.Tarnwick.Data.ECS;

/// <summary>The hit points of a unit. They may fall below zero, but never rise above the maximum.</summary>
public record struct Health : IComponent
{
    private float _value, _maxValue, _percentageModifier, _absoluteModifier;

    public Health(float max) => (_value, _maxValue, _percentageModifier) = (max, max, 1);

    public readonly float Max => _maxValue * _percentageModifier + _absoluteModifier;

    public float Value
    {
        readonly get => _value;
        set => _value = value > Max || float.IsNaN(value) ? Max : value;
    }

    /// <summary>Setting it heals the unit.</summary>
    public float BaseMaxValue
    {
        readonly get => _maxValue;
        set
        {
            _maxValue = value;
            _value = Max;
        }
    }

    public float PercentageModifier
    {
        readonly get => _percentageModifier;
        set
        {
            _percentageModifier = value;
            Value = _value;
        }
    }

    public float AbsoluteModifier
    {
        readonly get => _absoluteModifier;
        set
        {
            _absoluteModifier = value;
            Value = _value;
        }
    }

    /// <summary>The share that a health bar shows: a beaten unit still has one point.</summary>
    public readonly float Normalized => (_value > 0 ? _value : 1) / Max;
}

/// <summary>One hit: received and not yet taken, or on a shot still to be dealt.</summary>
public readonly record struct Damage(
    float Value,
    DamageType DamageType,
    DamageSource DamageSource = DamageSource.Base,
    Entity SourceEntity = default,
    bool IsCrit = false) : IBufferElement
{
    /// <summary>The first hit with the value of both.</summary>
    public static Damage operator +(Damage one, Damage other) => one with { Value = one.Value + other.Value };
}

/// <summary>The share of a kind of hit that a unit does not take.</summary>
public record struct Resist(float Percentage, DamageType DamageType, DamageSource DamageSource) : IBufferElement;

public static class ModifiersBaseValuesContainer
{
    public const float AmmoPercentageDamageModifier = 1, AmmoAbsoluteDamageModifier = 0;

    /// <summary>The stored health of a hero who has not been hurt in a run yet: it stands for all of it.</summary>
    public const float PlayerBaseHealth = 50000;
}

/// <summary>A unit's health as the interface sees it.</summary>
public interface IUnitHealth
{
    Rx<float> Current { get; }

    float MaxHealth { get; set; }

    bool IsFull();
}

public sealed class UnitHealth : IUnitHealth, IDisposable
{
    public Rx<float> Current { get; } = new(0);

    public float MaxHealth { get; set; }

    public bool IsFull() => Current.Value == MaxHealth;

    public void Dispose() => Current.Dispose();
}
