using System.Numerics;

namespace Brevane.Tarnwick.Data.ECS;

/// <summary>Marks a shot.</summary>
/// <param name="IsPower">Fired by the hero's power attack.</param>
public readonly record struct Ammo(bool IsPower) : IComponent;

/// <summary>Who fired it.</summary>
public readonly record struct AmmoParentEntity(Entity Parent) : IComponent;

/// <summary>Where it was fired: its range counts from here.</summary>
public readonly record struct AmmoSpawnPosition(Vector2 Position) : IComponent;

/// <param name="IsSingleApplyDamageAmmo">Has dealt all its damage with the first hit.</param>
public record struct AmmoDamageParameters(bool IsSingleApplyDamageAmmo = true) : IComponent;

/// <summary>Whom it has hit last and does not hit again.</summary>
public record struct PrevTarget(Entity Value) : IComponent;

/// <summary>How often a shot springs from one target to the next, how far, and what is left of its damage each time.</summary>
public record struct AmmoRicochetParameters(float DamageDecreaseModifier, float Radius, int MaxQuantity) : IComponent
{
    public int Quantity { get; set; } = MaxQuantity;

    public readonly bool IsEnded => Quantity < 1;
}

/// <summary>A returning shot stands still before it flies back.</summary>
public readonly record struct AmmoStopState(bool IsStopped) : IComponent;

/// <summary>Where a returning shot stops.</summary>
public record struct AmmoStopPosition(Vector2 Value) : IComponent;

/// <summary>Where a charging enemy stops.</summary>
public record struct EnemyStopPosition(Vector2 Value) : IComponent;

/// <summary>How far the shot pushes whom it hits.</summary>
public record struct KickBackOnAttackParameters(float Value) : IComponent;

/// <summary>A push to come.</summary>
public record struct KickBackOnAttack(float Value, Vector2 Direction = default) : IComponent;

/// <summary>How near a shot must come to hit.</summary>
public record struct DamageDistance(float Value) : IComponent;

/// <summary>The skill or ability that is cast on whom the shot hits.</summary>
public readonly record struct AmmoSkill(string SkillId) : IComponent;

/// <summary>The skill is cast where the shot ends instead.</summary>
public struct AmmoDestroySkill : IComponent;

/// <summary>Ends as soon as it has dealt its damage.</summary>
public struct AmmoBlankDestroyTag : IComponent;

/// <summary>Lives by time, not by its damage.</summary>
public struct AmmoTimeDurationTag : IComponent;

public struct AmmoCanStopTag : IComponent;

/// <summary>Has stopped and ends instead of flying back.</summary>
public struct AmmoStopAndDestroyTag : IComponent;

/// <summary>Destroys the enemies' shots that it touches.</summary>
public struct AmmoDestroyerTag : IComponent;

/// <summary>Turns to its next target.</summary>
public struct AmmoChangeAngleTag : IComponent;
