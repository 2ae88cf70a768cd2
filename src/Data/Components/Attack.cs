using System.Numerics;

namespace Brevane.Tarnwick.Data.ECS;

/// <summary>How far a unit strikes. Given as a range, the distance is drawn once.</summary>
public record struct AttackDistance(float MinDistance, float MaxDistance) : IComponent
{
    public AttackDistance(float distance) : this(distance, distance) => Set(distance);

    public float? Distance { get; private set; }

    public float DistanceSqr { get; private set; }

    public readonly bool Initialized => Distance is not null;

    public void Set(float distance) => (Distance, DistanceSqr) = (distance, distance * distance);
}

/// <summary>Seconds that an enemy announces its attack.</summary>
public readonly record struct AttackPrepareDuration(float Value) : IComponent;

/// <summary>An attack's animation, with its weight in the draw.</summary>
public readonly record struct AttackAnimationElement(string Animation, float Chance) : IBufferElement;

/// <summary>The next attack plays this animation.</summary>
public record struct AttackTargetAnimation(string Animation) : IComponent;

/// <summary>Where the unit strikes.</summary>
public record struct CharacterAttackDirection(Vector2 Value) : IComponent;

/// <summary>Where the player aims; zero when nobody does.</summary>
public record struct JoystickAttackDirection(Vector2 Direction) : IComponent;

/// <summary>Whom a unit or a shot has in mind, and where that is now and was before.</summary>
public record struct NearestTarget(Entity Value, Entity PreviousValue, Vector2 CurrentPosition, Vector2 PrevPosition, int InstanceId)
    : IComponent;

/// <summary>Keeps the hero from looking back and forth between two targets.</summary>
public record struct NearestTargetChangeDelay(float Delay) : IComponent
{
    public double NextChangeTimestamp { get; set; }

    /// <summary>A change of the target is due at <see cref="NextChangeTimestamp"/>.</summary>
    public bool IsTimeChanged { get; set; }
}

public readonly record struct SpawnMobAfterAttack(string Mob) : IComponent;

/// <summary>Asks a unit to attack.</summary>
/// <param name="IsReset">Begins the animation anew even while one is playing.</param>
public readonly record struct AttackTag(bool IsReset) : IComponent;

/// <summary>Whether an enemy stands where it can strike.</summary>
public record struct AttackPositionStatus(bool IsActive) : IComponent;

/// <summary>An enemy has decided to strike.</summary>
public struct StartAttackTag : IComponent;

/// <summary>The animation has reached the attack itself.</summary>
public struct AttackStartTag : IComponent;

/// <summary>The attack is over.</summary>
public struct AttackEndTag : IComponent;

public struct CanAttackTag : IComponent;

public struct CanMoveTag : IComponent;

public struct AttackBlockTag : IComponent;

public struct OptimalDistanceSearchingStateTag : IComponent;

public struct SpurtAttackTag : IComponent;

public struct DashAttackPrepareTag : IComponent;

public struct DashAttackTag : IComponent;

/// <summary>Looks where it walks, not where it strikes.</summary>
public struct BlockBulletDirection : IComponent;

public struct DistantAttackTag : IComponent;

public struct NeighborAttackTag : IComponent;

public struct JumpAttackTag : IComponent;

public struct AttackDistancePositionTag : IComponent;

/// <summary>The player holds the attack button.</summary>
public struct ManualAttackTriggerTag : IComponent;

/// <summary>The hero's power attack runs.</summary>
public struct PlayerSkillAttackTag : IComponent;

public struct PlayerInAttackAnimationTag : IComponent;

public struct PlayerAttackEndTag : IComponent;

/// <summary>The player aims.</summary>
public struct PlayerAutoAttackBlockTag : IComponent;

/// <summary>The hero is in no active room.</summary>
public struct AutoAttackPauseTag : IComponent;

public struct BlockHeroRotationInCastDurationTag : IComponent;

public struct PlayerPowerfulAttackTag : IComponent;
