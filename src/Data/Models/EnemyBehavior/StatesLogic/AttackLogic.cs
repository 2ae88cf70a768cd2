namespace Brevane.Tarnwick.Data.Models.EnemyBehavior.StatesLogic;

public sealed record SimpleAttackLogic : IBehaviorStateLogic;

public sealed record DashAttackLogic : IBehaviorStateLogic;

public sealed record JumpAttackLogic : IBehaviorStateLogic;

public sealed record ComplexAttackLogic : IBehaviorStateLogic;

/// <summary>How many shots an attack has, both ends included, and the milliseconds between them.</summary>
public record MinMaxProjectilesAmountLogic
{
    public int MinValue { get; init; }
    public int MaxValue { get; init; }
    public int SpawnDelayIntervalMs { get; init; }
}

public sealed record ProjectileAttackLogic : MinMaxProjectilesAmountLogic, IBehaviorStateLogic;
