using System.Numerics;

namespace Brevane.Tarnwick.Data.ECS;

/// <summary>From where to where an attack goes.</summary>
public interface ISimpleAttackParameters
{
    Vector2 AttackStartPosition { get; set; }

    Vector2 AttackTargetPosition { get; set; }
}

public interface IComplexAttackParameters : ISimpleAttackParameters
{
    /// <summary>Aims at the end of the preparation, not at its start.</summary>
    bool RememberTargetPositionAfterPrepare { get; set; }
}

public interface IDashAttackParameters : IComplexAttackParameters
{
    float DashDistance { get; }

    float DashRadius { get; }

    float DashDamage { get; set; }
}

public interface IJumpAttackParameters : IComplexAttackParameters
{
    float LandingDistanceAroundTarget { get; }
}

public record struct SimpleAttackParameters(Vector2 AttackStartPosition, Vector2 AttackTargetPosition)
    : IComponent, ISimpleAttackParameters;

public record struct ComplexAttackParameters(
    Vector2 AttackStartPosition,
    Vector2 AttackTargetPosition,
    bool RememberTargetPositionAfterPrepare) : IComponent, IComplexAttackParameters;

/// <summary>An attack that carries the enemy through its target.</summary>
public record struct DashAttackParameters(float DashDistance, float DashRadius) : IComponent, IDashAttackParameters
{
    public Vector2 AttackStartPosition { get; set; }

    public Vector2 AttackTargetPosition { get; set; }

    public bool RememberTargetPositionAfterPrepare { get; set; }

    public float DashDamage { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float CurrentDashTime { get; set; }

    public void Reset() => (AttackStartPosition, AttackTargetPosition, DashDamage, CurrentDashTime) = (default, default, 0, 0);
}

/// <summary>An attack that carries the enemy to a place beside its target.</summary>
public record struct JumpAttackParameters(float LandingDistanceAroundTarget) : IComponent, IJumpAttackParameters
{
    public Vector2 AttackStartPosition { get; set; }

    public Vector2 AttackTargetPosition { get; set; }

    public bool RememberTargetPositionAfterPrepare { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float CurrentJumpTime { get; set; }

    public void Reset() =>
        (AttackStartPosition, AttackTargetPosition, RememberTargetPositionAfterPrepare, CurrentJumpTime) = (default, default, false, 0);
}
