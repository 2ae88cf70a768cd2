/*
 * Gathers the settings of each state of an enemy's behaviour, together with the occasion that
 * starts it. The record only holds data; the states' own Logic objects say which pattern to
 * follow.
 */
namespace Brevane.Tarnwick.Data.Models.EnemyBehavior;

public interface IBehaviorModel : IIdHolder<string>
{
    PatrolStateModel PatrolState { get; }
    PursuitStateModel PursuitState { get; }
    AttackPrepareStateModel AttackPrepareState { get; }
    AttackStateModel AttackState { get; }
    PostAttackStateModel PostAttackState { get; }
    /// <summary>
    /// Null when the behaviour names no occasion for its start.
    /// </summary>
    IBehaviorStartTrigger? StartTrigger { get; }
}

/// <summary>The five states through which an enemy goes again and again.</summary>
public sealed record BehaviorModel : IBehaviorModel
{
    public string Id { get; init; } = "";
    /// <summary>
    /// A state left out is an empty model with null Logic, not null itself.
    /// </summary>
    public PatrolStateModel PatrolState { get; init; } = new();
    public PursuitStateModel PursuitState { get; init; } = new();
    public AttackPrepareStateModel AttackPrepareState { get; init; } = new();
    public AttackStateModel AttackState { get; init; } = new();
    public PostAttackStateModel PostAttackState { get; init; } = new();
    public IBehaviorStartTrigger? StartTrigger { get; init; }
}
