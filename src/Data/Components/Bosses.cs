/*
 * Keeps the state of two boss fights as components: attack timers, shot settings, counts of what
 * is left, and empty tags whose presence alone is the message. Both timers hold a length and the
 * stamp of the last attack, and leave the comparison to Cooldowns. Neither has a method that moves
 * its stamp, so whoever starts an attack has to set it.
 */
namespace Brevane.Tarnwick.Data.ECS;

public record struct KnightBossRandomAttackCooldown(float Cooldown, float LastAttackTimeStamp) : IComponent
{
    /// <summary>
    /// Puts the stamp one full cooldown into the past, so the first attack need not wait: 5 gives
    /// -5, and at time 0 the test 0 &gt;= -5 + 5 holds.
    /// </summary>
    public KnightBossRandomAttackCooldown(float cooldown) : this(cooldown, -cooldown)
    {
    }

    public readonly bool IsActive(double time) => Cooldowns.IsActive(Cooldown, LastAttackTimeStamp, time);

    /// <summary>
    /// The end itself counts as ended: stamp 10 with cooldown 5 still runs at 14.9 and is over at
    /// 15.
    /// </summary>
    public readonly bool IsEnded(double time) => Cooldowns.IsEnded(Cooldown, LastAttackTimeStamp, time);
}

/// <summary>A ring of shots around the boss.</summary>
/// <param name="AngleStep">Degrees from one shot to the next.</param>
public readonly record struct KnightBossCastAmmoAroundParameters(string AmmoSetupId, string AmmoPrefab, int AngleStep) : IComponent;

/// <summary>Shots on places of the boss's room.</summary>
public readonly record struct KnightBossCastAreaAmmoParameters(string AmmoSetupId, string AmmoPrefab, int MaxAmmoQuantity) : IComponent;

public struct SelectKnightBossAttackTag : IComponent;

public struct KnightBossAroundDamageTag : IComponent;

public struct KnightBossCastAreasDamageTag : IComponent;

public struct KnightBossGirlAttackTag : IComponent;

/// <summary>The boss's companion.</summary>
public struct KnightBossGirlTag : IComponent;

public struct KnightBossCastAttackTag : IComponent;

public struct KnightBossDistantAttackTag : IComponent;

public record struct GolemBossAttackCooldown(float Cooldown, float LastAttackTimeStamp) : IComponent
{
    public GolemBossAttackCooldown(float cooldown) : this(cooldown, -cooldown)
    {
    }

    public readonly bool IsEnded(double time) => Cooldowns.IsEnded(Cooldown, LastAttackTimeStamp, time);
}

public record struct GolemAttackStatus(bool IsAttackEnd) : IComponent;

/// <summary>Rocks still to be thrown.</summary>
public record struct GolemBossRockAttack(int Quantity) : IComponent;

/// <summary>Spheres that still fly around the boss.</summary>
public record struct SphereContainer(int Quantity) : IComponent;

public struct GolemBossMovementTag : IComponent;

public struct GolemBossSphereSpawnTag : IComponent;

public struct AmmoGolemBossRockTag : IComponent;

public struct AmmoGolemBossSphereTag : IComponent;
