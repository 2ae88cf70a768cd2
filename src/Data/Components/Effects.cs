using System.Numerics;

namespace Brevane.Tarnwick.Data.ECS;

/// <summary>Which effect an entity is, as "effect.burning".</summary>
/// <param name="SelfDestroyVfx">What is to be seen of it ends by itself.</param>
public readonly record struct EffectData(string Id, bool ShowIcon = false, bool SelfDestroyVfx = false) : IComponent;

public record struct EffectCaster(Entity Caster, Vector2 CastPosition, int InstanceId) : IComponent;

public record struct EffectTarget(Entity Target) : IBufferElement;

/// <summary>How likely the effect acts when it is triggered.</summary>
public record struct EffectActionChance(float Probability) : IComponent;

/// <summary>Something to be seen on those whom the effect meets, as "category/name".</summary>
public record struct VfxEffectAction(string VfxName) : IBufferElement;

public readonly record struct MobSpawnParameters(string MobId, int MaxSpawnedAmount) : IComponent;

/// <param name="SpawnOnCaster">Otherwise somewhere in the nearest room.</param>
public readonly record struct InteractiveObjectSpawnParameters(string InteractiveItemId, int MaxSpawnedAmount, bool SpawnOnCaster)
    : IComponent;

public record struct SpawnedEnemy(int InstanceId) : IBufferElement;

/// <summary>A skill that a unit has.</summary>
public readonly record struct SkillElement(string Id) : IBufferElement;

/// <summary>An effect that does nothing to the unit.</summary>
public record struct IgnoredEffect(string EffectId) : IBufferElement;

public struct HealAlliesEffectTag : IComponent;

public record struct EffectTimeDuration(float EffectDuration) : IComponent
{
    public float TimePassed { get; private set; }

    /// <summary>Lets time pass and tells whether it was too much.</summary>
    public bool IsEnded(float delta) => EffectDuration < (TimePassed += delta);
}

public record struct EffectTickDuration(int TicksQuantity) : IComponent
{
    public readonly bool IsEnded => TicksQuantity < 1;

    public void Decrease(int ticks) => TicksQuantity -= ticks;
}

public record struct EffectCasterDieDuration(int DeathCount) : IComponent
{
    public readonly bool IsEnded => DeathCount < 1;

    public void Decrease(int deaths) => DeathCount -= deaths;
}

/// <summary>Ticks or deaths to take off an effect's duration.</summary>
public record struct DecreaseDuration(float Value) : IComponent;

/// <summary>Whose attacks or death trigger the effect.</summary>
public record struct EffectTriggerCaster(int InstanceId) : IComponent;

/// <summary>Lets an effect act once.</summary>
public record struct InstantTriggerEffect(Entity TriggeredEffectEntity) : IComponent;

public struct EffectInstantTriggerTag : IComponent;

public struct EffectOverTimeTriggerTag : IComponent;

public struct EffectAttackTriggerTag : IComponent;

public struct EffectDeathTriggerTag : IComponent;

/// <summary>The effect acts in this frame.</summary>
public struct EffectActionTag : IComponent;

public struct EffectTag : IComponent;

public struct EffectTriggerTag : IComponent;

public struct EffectDestroyTag : IComponent;

public struct BeforeEndActionTag : IComponent;

public struct DamageEffectTag : IComponent;

public struct DamageEffectAoeTag : IComponent;

public struct HealEffectTag : IComponent;

public struct StunEffectTag : IComponent;

/// <summary>The stun has come about, so its end frees its targets.</summary>
public struct StunnedTag : IComponent;

public struct TeleportEffectTag : IComponent;

public struct SpawnMobEffectTag : IComponent;

public struct SpawnInteractiveObjectEffectTag : IComponent;

public struct OnImposeVfxTag : IComponent;

public struct OnActionVfxTag : IComponent;

public struct ShowVfxTag : IComponent;

/// <param name="IsCaster">What is to be seen of the effect is seen on its caster instead of its targets.</param>
public readonly record struct EffectVfxTarget(bool IsCaster) : IComponent;

/// <summary>Nothing more is to be seen of the effect, though it goes on.</summary>
public struct DestroyEffectVfx : IComponent;

/// <summary>The enemy's animation has reached the moment to cast.</summary>
public struct EnemyCastSkillTag : IComponent;

public struct CanCastSkillTag : IComponent;

public record struct ApplySkill(string Id, float StartTime, bool Applied) : IComponent;
