/*
 * Polls the minds of enemies and fires the trigger that ends their present state. A mind joins the
 * list through HandleEnemy when it enters a state and leaves it through StopHandle on exit, death
 * or destruction. On each tick Look asks DueTrigger about the listed minds, and firing runs the
 * mind's exit and entry, which change the list during the walk. A state that needs no waiting is
 * ended from HandleEnemy itself.
 */
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models.EnemyBehavior;
using Brevane.Tarnwick.Data.Models.EnemyBehavior.Switch;
using R3;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Looks twenty times a second whether the state of an enemy is over, and tells its mind.</summary>
internal sealed class EnemyStateSwitcher(GameLoop loop, ICharactersContainer characters, IRandomProvider chance) : IInitializable, IDisposable
{
    private static readonly TimeSpan Tick = TimeSpan.FromSeconds(.05);

    private readonly List<EnemyAIFSMController> _minds = [];
    private IDisposable? _ticking;

    public void Initialize() => _ticking = Observable.Interval(Tick).Subscribe(_ => Look());

    public void Dispose() => _ticking?.Dispose();

    public void HandleEnemy(EnemyAIFSMController mind)
    {
        // Must come before the calls to Fire below: they may leave the state at once, and the exit
        // has to find the mind in the list to remove it.
        _minds.Add(mind);
        // The end of the pause is fixed on entry, in game time. With Min 1, Max 3 and a draw of .5
        // it lies 2 seconds ahead.
        if (mind.Enemy.CurrentState is PostAttackStateModel { SwitchLogic: CooldownSwitchLogic pause })
            mind.Enemy.PostAttackEnd = loop.GameTime.Seconds + pause.Min + (pause.Max - pause.Min) * chance.SystemRandom.NextSingle();
        if (mind.Enemy.CurrentState is PostAttackStateModel { SwitchLogic: EmptySwitchLogic }) mind.Fire(EnemyAITrigger.PostAttackEnd);
        if (mind.Enemy.CurrentState is AttackPrepareStateModel { Logic: EmptySwitchLogic }) mind.Fire(EnemyAITrigger.AttackPrepareEnd);
    }

    public void StopHandle(EnemyAIFSMController mind) => _minds.Remove(mind);

    private void Look()
    {
        // A mind that changes its state leaves the list and joins it again at the end, to be looked at with the next tick.
        for (var (index, count) = (0, _minds.Count); index < count && index < _minds.Count; index++)
        {
            var mind = _minds[index];
            if (mind.IsDestroyed || DueTrigger(mind) is not { } trigger) continue;
            mind.Fire(trigger);
            // The next mind has slid into this place. With A, B, C and A due, the list becomes B,
            // C, A: the index returns to 0, the count falls to 2, and A is not looked at twice.
            index--;
            count--;
        }
    }

    private EnemyAITrigger? DueTrigger(EnemyAIFSMController mind) => mind.State switch
    {
        _ when mind.Enemy.Entity.Has<DeadTag>() => null,   // a boss takes its time to fall
        EnemyAIState.Patrol when SeesHero(mind.Enemy) => EnemyAITrigger.EnemyInAggressionRadius,
        EnemyAIState.Pursuit when ReachesHero(mind.Enemy) => EnemyAITrigger.EnemyInAttackRadius,
        // Both may have come since the last look, when the attack is short.
        EnemyAIState.AttackPrepare when mind.Enemy.AttackStatus != AttackStatus.None => EnemyAITrigger.AttackPrepareEnd,
        EnemyAIState.Attack when mind.Enemy.AttackStatus == AttackStatus.AttackEnd => EnemyAITrigger.AttackEnd,
        EnemyAIState.PostAttack when IsRested(mind.Enemy) => EnemyAITrigger.PostAttackEnd,
        _ => null,
    };

    private bool SeesHero(IEnemy enemy)
    {
        if (characters.HeroRx.CurrentValue is not { } hero || !enemy.Entity.Exists) return false;
        // The viewing angle belongs to the patrol model and the distance to the pursuit model
        // ahead, so without either the enemy keeps patrolling.
        if (enemy is not { CurrentState: PatrolStateModel patrol, NextState: PursuitStateModel pursuit }) return false;
        var facing = enemy.Entity.Read<CharacterScaledDirection>().Value;
        return MathHelper.CheckPointIsInFieldOfView(hero.Position, enemy.Position, facing, pursuit.PursuitDistance, patrol.ViewingAngle);
    }

    /// <summary>
    /// The attack distance is read from the state ahead; as long as NextState is no
    /// AttackPrepareStateModel, the pursuit goes on.
    /// </summary>
    private bool ReachesHero(IEnemy enemy) =>
        characters.HeroRx.CurrentValue is { } hero && enemy.NextState is AttackPrepareStateModel attack
        && Vector2.Distance(enemy.Position, hero.CharacterCenter) <= attack.AttackDistance
        && enemy.Entity.Exists && !enemy.Entity.Has<AttackBlockTag>();   // it has just appeared, or is stunned

    /// <summary>
    /// HandleEnemy sets PostAttackEnd for CooldownSwitchLogic only. With another logic the value
    /// may stem from an earlier pause, hence the check of the type.
    /// </summary>
    private bool IsRested(IEnemy enemy) =>
        enemy.CurrentState is PostAttackStateModel { SwitchLogic: CooldownSwitchLogic } && loop.GameTime.Seconds >= enemy.PostAttackEnd;
}
