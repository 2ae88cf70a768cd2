using Brevane.Engine.Animation;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Abilities;

/// <summary>One thing that an effect does to each of its targets.</summary>
public interface IEffectActionModel
{
    ITargetModel TargetModel { get; }

    /// <summary>Undone when the effect ends.</summary>
    bool RevertOnEnd { get; }
}

public sealed record CreateSubEffectActionModel(EffectModel EffectModel, ITargetModel TargetModel, bool RevertOnEnd) : IEffectActionModel;

/// <param name="Value">In points, or as a share: see <paramref name="ValueType"/>.</param>
public sealed record DealDamageActionModel(float Value, DamageType DamageType, DamageValueType ValueType, ITargetModel TargetModel)
    : IEffectActionModel
{
    public bool RevertOnEnd => false;
}

public enum DamageValueType { Absolut, AttackPercent, MaxHpPercent, CurrentHpPercent, StackDamage }

public sealed record ModifyStatEffectActionModel(ICharacteristicModifier StatModifier, ITargetModel TargetModel, bool RevertOnEnd = true)
    : IEffectActionModel;

/// <param name="Curve">The share of the modifier over the time from 0 to 1.</param>
/// <param name="TotalTime">In seconds.</param>
public sealed record ModifyStatByCurveActionModel(
    ICharacteristicModifier StatModifier, Curve Curve, float TotalTime, ITargetModel TargetModel, bool RevertOnEnd) : IEffectActionModel;

/// <summary>What the player steers does not reach the hero.</summary>
public sealed record BlockInputActionModel(ITargetModel TargetModel) : IEffectActionModel
{
    public bool RevertOnEnd => true;
}

public sealed record FreezePositionActionModel(ITargetModel TargetModel, bool RevertOnEnd = true) : IEffectActionModel;

public sealed record ChangeInvulnerabilityEffectActionModel(ITargetModel TargetModel, bool IsInvulnerable = true, bool RevertOnEnd = true)
    : IEffectActionModel;

public sealed record ChangeAnimatorStateActionModel(string State, ITargetModel TargetModel, bool RevertOnEnd) : IEffectActionModel;

/// <summary>Lets a state last as long as wanted, if the target is in it. Until that is undone, all that follows goes at the same pace.</summary>
public sealed record ChangeAnimationClipDurationActionModel(
    float ClipDuration, string StageName, ITargetModel TargetModel, bool RevertOnEnd = true) : IEffectActionModel;

public sealed record InvokeAnimatorTriggerActionModel(string Trigger, ITargetModel TargetModel, bool RevertOnEnd) : IEffectActionModel;

/// <summary>Counts one more effect of a kind on the target, for icons and for what grows with their number.</summary>
public sealed record IncrementEffectCountActionModel(string EffectId, ITargetModel TargetModel, bool RevertOnEnd) : IEffectActionModel;

public sealed record PlaySoundEffectActionModel(string SoundEvent, ITargetModel TargetModel, bool RevertOnEnd = false) : IEffectActionModel;

public sealed record CameraShakeEffectActionModel(ITargetModel TargetModel, bool RevertOnEnd = false) : IEffectActionModel;

public sealed record ShowVfxsActionModel(IReadOnlyList<VfxModel> VfxModels, ITargetModel TargetModel, bool RevertOnEnd) : IEffectActionModel;

/// <param name="AbilityId">What each projectile casts as it sets out.</param>
public sealed record CreateProjectileActionModel(
    IReadOnlyList<ProjectileModel> ProjectileModels, string AbilityId, ITargetModel TargetModel, bool RevertOnEnd) : IEffectActionModel;
