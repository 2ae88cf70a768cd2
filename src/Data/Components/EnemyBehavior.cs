namespace Brevane.Tarnwick.Data.ECS;

/// <summary>Wakes, chases, strikes and goes home.</summary>
public struct SimpleEnemyBehaviorTag : IComponent;

/// <summary>Strikes from the distance that suits it.</summary>
public struct OptimalDistanceBehaviorTag : IComponent;

/// <summary>Charges from afar.</summary>
public struct SpurtBehaviorTag : IComponent;

/// <summary>Never calms down.</summary>
public struct HauntEnemyBehaviorTag : IComponent;

/// <summary>Strikes from where it stands.</summary>
public struct StaticEnemyBehaviorTag : IComponent;

/// <summary>Walks about its spawn point while nothing happens.</summary>
public struct RestWalkTag : IComponent;

public struct KnightBossBehaviorTag : IComponent;

public struct GolemBossBehaviorTag : IComponent;

/// <param name="AggressiveDistance">How near the hero wakes it.</param>
/// <param name="MinOptimalDistanceDiff">With the greatest one: how far its new place may lie from the optimal distance.</param>
public readonly record struct BehaviorParameters(
    float OptimalDistance,
    float AttackDistance,
    float AggressiveDistance,
    int MinOptimalDistanceDiff,
    int MaxOptimalDistanceDiff,
    float DiffAngle) : IComponent;

public readonly record struct SpurtBehaviorParameters(float AttackDistance, float SpurtAttackDistance, float AggressiveDistance) : IComponent;

public readonly record struct RestWalkParameters(float RestStateDistance) : IComponent;

public readonly record struct BossKnightBehaviorParameters(
    float CloseAttackDistance,
    float OptimalAttackDistance,
    int MinOptimalDistanceDiff,
    int MaxOptimalDistanceDiff,
    float DiffAngle) : IComponent;

/// <summary>What stands in the way of an enemy's path.</summary>
public record struct PathfindingParameters(bool IsIgnoreTraps, bool IsIgnorePlayer, bool IsFlying = false) : IComponent;

public readonly record struct UnitAnimationClipsInfo(float AttackPrepareClipLength) : IComponent;

/// <summary>How many attacks an enemy makes from one place.</summary>
public record struct OptimalAttackQuantity(int TargetValue) : IComponent
{
    public int CurrentValue { get; set; }
}

/// <summary>Its shots end with its attack.</summary>
public struct DestroyAmmoOnEndAttackTag : IComponent;

/// <summary>Whether the hero is near enough to wake it.</summary>
public readonly record struct AggressivePositionStatus(bool IsActive) : IComponent;

public struct AggressiveStateTag : IComponent;

public struct IdleSpawnPointStateTag : IComponent;

public struct WaitEndAttackTag : IComponent;

public struct PatrolGlobalStateTag : IComponent;

public struct RandomPatrolStateTag : IComponent;

public struct NearWallsPatrolStateTag : IComponent;

public readonly record struct NearWallsWalkParameters(float MaxTravelDistance, float MaxDistanceFromWalls) : IComponent;

public struct PursuitGlobalStateTag : IComponent;

public struct ShortestPathPursuitStateTag : IComponent;

public struct ZigzagPursuitStateTag : IComponent;

public struct AttackPrepareGlobalStateTag : IComponent;

public struct SimpleAttackPrepareStateTag : IComponent;

public struct ComplexAttackPrepareStateTag : IComponent;

public struct JumpAttackPrepareStateTag : IComponent;

public struct AttackPrepareStartTag : IComponent;

public struct AttackPrepareEndTag : IComponent;

public struct AttackGlobalStateTag : IComponent;

public struct ComplexAttackStateTag : IComponent;

public struct JumpAttackStateTag : IComponent;

public struct PostAttackGlobalStateTag : IComponent;

public struct RandomMoveAwayStateTag : IComponent;

public readonly record struct RandomMoveAwayParameters(float MinDistance, float MaxDistance) : IComponent;

public struct AggressiveGlobalStateTag : IComponent;

public struct AttackStateTag : IComponent;
