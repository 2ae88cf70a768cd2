namespace Brevane.Tarnwick.Data.Models.EnemyBehavior;

/// <summary>The pattern that a state follows; its class says which.</summary>
public interface IBehaviorStateLogic;

/// <summary>Tells when a state ends.</summary>
public interface IStateSwitchLogic;

/// <summary>On what occasion a behaviour begins.</summary>
public interface IBehaviorStartTrigger;

/// <summary>Something that happens when a state begins or ends.</summary>
public interface IBehaviorStateEvent;

public interface IBehaviorStateModel : IIdHolder<string>
{
    IBehaviorStateLogic? Logic { get; }
    IReadOnlyList<StateEventHandlerModel> OnEnterHandlers { get; }
    IReadOnlyList<StateEventHandlerModel> OnExitHandlers { get; }
    bool CanTerminate { get; }
}

public sealed record StateEventHandlerModel : IIdHolder<string>
{
    public string Id { get; init; } = "";
    public IBehaviorStateEvent? Logic { get; init; }
}

public abstract record BehaviorStateModel : IBehaviorStateModel
{
    public string Id { get; init; } = "";
    public IBehaviorStateLogic? Logic { get; init; }
    public IReadOnlyList<StateEventHandlerModel> OnEnterHandlers { get; init; } = [];
    public IReadOnlyList<StateEventHandlerModel> OnExitHandlers { get; init; } = [];
    public bool CanTerminate { get; init; }
}

public sealed record PatrolStateModel : BehaviorStateModel
{
    public float ViewingAngle { get; init; }
    public bool AggressiveOnDamage { get; init; }
}

public sealed record PursuitStateModel : BehaviorStateModel
{
    /// <summary>How near the hero must come to be followed.</summary>
    public float PursuitDistance { get; init; }
}

public sealed record AttackPrepareStateModel : BehaviorStateModel
{
    /// <summary>How near the hero must be for an attack.</summary>
    public float AttackDistance { get; init; }

    /// <summary>Strikes where the hero was, not where he is.</summary>
    public bool RememberTargetPositionAfterPrepare { get; init; }
}

public sealed record AttackStateModel : BehaviorStateModel
{
    public float DamageRadius { get; init; }
}

public sealed record PostAttackStateModel : BehaviorStateModel
{
    public IStateSwitchLogic? SwitchLogic { get; init; }
}
