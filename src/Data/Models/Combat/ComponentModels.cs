using System.Numerics;

namespace Brevane.Tarnwick.Data.Models;

/// <summary>Becomes a component of the entity that is built from a row.</summary>
public interface IComponentDataModel;

/// <summary>What an attack can look like.</summary>
public sealed record AttackAnimationsModel(IReadOnlyList<AttackAnimationElementModel> Animations) : IComponentDataModel;

public sealed record AttackAnimationElementModel(string Animation, float Chance);

public sealed record AttackCooldownModel(float Value) : IComponentDataModel;

public sealed record AttackDistanceModel(float Value) : IComponentDataModel;

public sealed record AttackSpeedMultiplierModel(float BaseValue) : IComponentDataModel;

public sealed record CharacterAttackDirectionModel(Vector2 Direction) : IComponentDataModel;

public interface IDamageModel : IComponentDataModel
{
    float Value { get; }
    DamageType DamageType { get; }
    DamageSource DamageSource { get; }
}

public sealed record DamageModel(float Value, DamageType DamageType, DamageSource DamageSource = DamageSource.Base) : IDamageModel;

/// <summary>Damage that grows with the enemy who casts the skill.</summary>
/// <param name="Share">Of his own damage.</param>
/// <param name="Value">If nobody casts it, as in a trap.</param>
public sealed record DamageTableModel(
    DamageType DamageType, DamageSource DamageSource = DamageSource.Base, float Share = 1, float Value = 0) : IDamageModel;

/// <summary>Damage as a share of the victim's greatest health.</summary>
public sealed record DamageMaxHealthModel(float PercentageValue) : IComponentDataModel;

public sealed record ResistModel(float Percentage, DamageType DamageType) : IComponentDataModel;

public sealed record NearestTargetChangeDelayModel(float Delay) : IComponentDataModel;

public sealed record HealthModel(float MaxValue) : IComponentDataModel;

public sealed record MoveSpeedModel(float Value) : IComponentDataModel;

public sealed record MoveSpeedMultiplierModel(float BaseValue, float MinBoost, float MaxBoost) : IComponentDataModel
{
    public MoveSpeedMultiplierModel(float baseValue) : this(baseValue, baseValue, baseValue)
    {
    }
}

public sealed record SlowdownOnAttackModel(float BoostPercentage) : IComponentDataModel;
