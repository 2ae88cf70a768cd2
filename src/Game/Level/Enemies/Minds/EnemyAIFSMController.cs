using Brevane.Engine.States;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models.EnemyBehavior;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>
/// The mind of an enemy: it goes from patrol to pursuit to an attack and back, as its behaviour model says. It decides nothing about
/// distances and moves nobody. <see cref="EnemyStateService"/> marks the entity for the systems that act, and
/// <see cref="EnemyStateSwitcher"/> tells when a state is over. An enemy without a model has no mind and follows its entity's tags alone.
/// </summary>
internal sealed class EnemyAIFSMController : SceneComponent, IDieHandler
{
    private static readonly (EnemyAIState, EnemyAITrigger, EnemyAIState)[] Moves =
    [
        (EnemyAIState.None, EnemyAITrigger.Patrol, EnemyAIState.Patrol),
        (EnemyAIState.Patrol, EnemyAITrigger.EnemyInAggressionRadius, EnemyAIState.Pursuit),
        (EnemyAIState.Pursuit, EnemyAITrigger.EnemyInAttackRadius, EnemyAIState.AttackPrepare),
        (EnemyAIState.AttackPrepare, EnemyAITrigger.AttackPrepareEnd, EnemyAIState.Attack),
        (EnemyAIState.Attack, EnemyAITrigger.AttackEnd, EnemyAIState.PostAttack),
        (EnemyAIState.PostAttack, EnemyAITrigger.PostAttackEnd, EnemyAIState.Patrol),
    ];

    [Inject] private readonly IEnemyBehaviorModelsProvider _models = null!;
    [Inject] private readonly EnemyStateService _states = null!;
    [Inject] private readonly EnemyStateSwitcher _switcher = null!;

    private StateMachine<EnemyAIState, EnemyAITrigger>? _machine;
    private IBehaviorModel? _behavior;
    private bool _isDead;

    public EnemyAIState State => _machine?.State ?? EnemyAIState.None;

    public IEnemy Enemy { get; private set; } = null!;

    /// <summary>To be called once the enemy's entity has all that it needs.</summary>
    public void InitFsm()
    {
        Enemy = SceneObject.Get<IEnemy>();
        _behavior = _models.GetByEnemyId(Enemy.EnemyId)?.Behaviors.FirstOrDefault();
        if (_behavior is null) return;
        _machine = new(EnemyAIState.None, Moves, OnEntryState, OnExitState);
        _machine.Fire(EnemyAITrigger.Patrol);
    }

    public void Fire(EnemyAITrigger trigger) => _machine?.Fire(trigger);

    public void OnDie()
    {
        _isDead = true;
        _switcher.StopHandle(this);
    }

    protected override void OnDestroyed() => _switcher.StopHandle(this);

    private void OnEntryState(Transition<EnemyAIState> transition)
    {
        if (_isDead) return;
        Enemy.CurrentState = ModelOf(transition.Destination);
        Enemy.NextState = ModelOf(Next(transition.Destination));
        _states.HandleEnemy(Enemy, transition.Destination);
        _switcher.HandleEnemy(this);
    }

    private void OnExitState(Transition<EnemyAIState> transition)
    {
        if (transition.Source == EnemyAIState.None || _isDead) return;
        _states.StopHandle(Enemy, transition.Source);
        _switcher.StopHandle(this);
    }

    private static EnemyAIState Next(EnemyAIState state) => state == EnemyAIState.PostAttack ? EnemyAIState.Patrol : state + 1;

    private IBehaviorStateModel? ModelOf(EnemyAIState state) => state switch
    {
        EnemyAIState.Patrol => _behavior!.PatrolState,
        EnemyAIState.Pursuit => _behavior!.PursuitState,
        EnemyAIState.AttackPrepare => _behavior!.AttackPrepareState,
        EnemyAIState.Attack => _behavior!.AttackState,
        EnemyAIState.PostAttack => _behavior!.PostAttackState,
        _ => null,
    };
}
