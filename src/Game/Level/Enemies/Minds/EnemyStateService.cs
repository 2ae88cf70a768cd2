/*
 * Turns a state of an enemy's mind into components on its entity. The mind calls HandleEnemy on
 * entry, after it has set CurrentState, and StopHandle on exit; in between, systems find the enemy
 * by its global state tag together with the tag and parameters of its pattern. Mark and Unmark
 * handle the state's tag, while Begin adds what the model's Logic asks for. RemovePattern takes
 * off whichever pattern was there, so that the next state starts without it.
 */
using Brevane.Tarnwick.Data.Models.EnemyBehavior;
using Brevane.Tarnwick.Data.Models.EnemyBehavior.Parameters;
using Brevane.Tarnwick.Data.Models.EnemyBehavior.StatesLogic;
using Brevane.Tarnwick.Data.Models.EnemyBehavior.StatesLogic.PostAttack;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>
/// Marks an enemy's entity with its state and with the pattern that the state's model asks for: the systems that walk, aim and strike
/// choose their enemies by these marks.
/// </summary>
internal sealed class EnemyStateService(IRandomProvider chance, AggroMarks marks)
{
    public void HandleEnemy(IEnemy enemy, EnemyAIState state)
    {
        // The model comes from the enemy, not from the state argument, so CurrentState must be set
        // before this call. A state without a model gets no tag either.
        if (enemy.CurrentState is not { } model) return;
        if (enemy.Entity is { Exists: true } entity)
        {
            Mark(entity, state);
            Begin(enemy, entity, model);
        }
        for (var index = 0; index < model.OnEnterHandlers.Count; index++)
        {
            if (model.OnEnterHandlers[index].Logic is not ShowExclamationMarkStateModel) continue;
            if (state == EnemyAIState.Pursuit) marks.ShowNotice(enemy);
            else marks.Show(enemy);
        }
    }

    public void StopHandle(IEnemy enemy, EnemyAIState state)
    {
        if (enemy.Entity is not { Exists: true } entity) return;
        Unmark(entity, state);
        RemovePattern(entity);
    }

    private static void Mark(Entity entity, EnemyAIState state)
    {
        switch (state)
        {
            case EnemyAIState.Patrol: entity.Add<PatrolGlobalStateTag>(); break;
            case EnemyAIState.Pursuit: entity.Add<PursuitGlobalStateTag>(); break;
            case EnemyAIState.AttackPrepare: entity.Add<AttackPrepareGlobalStateTag>(); break;
            case EnemyAIState.Attack: entity.Add<AttackGlobalStateTag>(); break;
            case EnemyAIState.PostAttack: entity.Add<PostAttackGlobalStateTag>(); break;
        }
    }

    /// <summary>
    /// Leaving patrol or pursuit also adds ResetPathTag, so that the walk of the old state is not
    /// carried into the next one.
    /// </summary>
    private static void Unmark(Entity entity, EnemyAIState state)
    {
        switch (state)
        {
            case EnemyAIState.Patrol: entity.Remove<PatrolGlobalStateTag>().Add<ResetPathTag>(); break;
            case EnemyAIState.Pursuit: entity.Remove<PursuitGlobalStateTag>().Add<ResetPathTag>(); break;
            case EnemyAIState.AttackPrepare: entity.Remove<AttackPrepareGlobalStateTag>(); break;
            // AttackTag is already set during AttackPrepare, by SimpleAttackPrepareSystem, and has
            // to outlast that state. It is therefore taken off here and not when the preparation
            // ends.
            case EnemyAIState.Attack: entity.Remove<AttackGlobalStateTag>().Remove<AttackTag>(); break;
            case EnemyAIState.PostAttack: entity.Remove<PostAttackGlobalStateTag>(); break;
        }
    }

    /// <summary>
    /// The pattern follows from the type of Logic alone, so one kind of walk can serve both patrol
    /// and the time after an attack. A Logic that matches no case leaves the entity with its state
    /// tag only.
    /// </summary>
    private void Begin(IEnemy enemy, Entity entity, IBehaviorStateModel model)
    {
        switch (model.Logic)
        {
            case RandomPatrolLogic walk:
                // The number of cells is drawn once on entry and stays the same for all walks of
                // this state.
                entity.Add<RandomPatrolStateTag>().Set(new IdleStateCooldown(walk.MinCooldown, walk.MaxCooldown))
                    .Set(new RestWalkParameters(Draw(walk.MinCells, walk.MaxCells)));
                break;
            case NearWallsPatrolLogic walk:
                entity.Add<NearWallsPatrolStateTag>().Set(new IdleStateCooldown(walk.MinCooldown, walk.MaxCooldown))
                    .Set(new NearWallsWalkParameters(Draw(walk.MinCells, walk.MaxCells), walk.MaxDistanceFromWalls));
                break;
            // The whole range is handed over here, without a draw, because RandomMoveAwaySystem
            // draws a new distance for each walk.
            case MoveAwayLogic walk:
                entity.Add<RandomMoveAwayStateTag>().Set(new IdleStateCooldown(walk.MinCooldown, walk.MaxCooldown))
                    .Set(new RandomMoveAwayParameters(walk.MinCells, walk.MaxCells));
                entity.Write<NeedFindPathCooldown>().Reset(0);   // its next pursuit begins at once
                break;
            case ShortestPathPursuitLogic: entity.Add<ShortestPathPursuitStateTag>(); break;
            case ZigzagPursuitLogic: entity.Add<ZigzagPursuitStateTag>(); break;
            case SimpleAttackPrepareLogic: Announce<SimpleAttackPrepareStateTag>(enemy, entity); break;
            case ComplexAttackPrepareLogic: Aim<ComplexAttackPrepareStateTag, ComplexAttackParameters>(enemy, entity, model, new()); break;
            case JumpAttackPrepareLogic: Aim<JumpAttackPrepareStateTag, JumpAttackParameters>(enemy, entity, model, new(.2f)); break;
            case DashAttackPrepareLogic:
                // Starts from the entity's present parameters, since a new value would lose its
                // DashDistance and DashRadius. The damage is filled in after Reset, because
                // DashAttackSystem sets it to zero once it has struck. The changed copy reaches
                // the entity only through Set in Aim.
                var dash = entity.Read<DashAttackParameters>();
                dash.Reset();
                dash.DashDamage = enemy.BaseDamage;
                Aim<DashAttackPrepareTag, DashAttackParameters>(enemy, entity, model, dash);
                break;
            case JumpAttackLogic: entity.Add<JumpAttackStateTag>(); break;
            case DashAttackLogic: entity.Add<DashAttackTag>(); break;
            case ComplexAttackLogic: entity.Add<ComplexAttackStateTag>(); break;
        }
    }

    /// <summary>Stops the enemy and readies it for an attack that is aimed.</summary>
    private static void Aim<TTag, TParameters>(IEnemy enemy, Entity entity, IBehaviorStateModel model, TParameters parameters)
        where TParameters : struct, IComponent, IComplexAttackParameters
    {
        // The parameters are a struct, so the flag must be written before Set puts them on the
        // entity. The cast throws if an aimed Logic sits in a model that is not an
        // AttackPrepareStateModel.
        parameters.RememberTargetPositionAfterPrepare = ((AttackPrepareStateModel)model).RememberTargetPositionAfterPrepare;
        entity.Write<MoveDirection>() = default;
        // Clears what an earlier attack may have left. With an old AttackStartTag, for example,
        // JumpAttackSystem could move the enemy before its new jump has begun.
        entity.Remove<PathfindingParams>().Remove<AttackPrepareStartTag>().Remove<AttackPrepareEndTag>().Remove<AttackStartTag>();
        entity.Set(parameters);
        entity.Set(new UnitAnimationClipsInfo(enemy.AttackPrepareAnimClipLength));
        Announce<TTag>(enemy, entity);
    }

    private static void Announce<TTag>(IEnemy enemy, Entity entity)
    {
        // EnemyStateSwitcher ends the preparation as soon as the status is not None, so a status
        // left from the last attack would cut this one short.
        enemy.AttackStatus = AttackStatus.None;
        entity.Add<TTag>();
        enemy.Flash(entity.Read<AttackPrepareDuration>().Value);
    }

    /// <summary>
    /// Runs on every exit without asking which pattern was set, so a new pattern tag has to be
    /// added to this list too. AnnouncedTag matters most: the prepare systems pass over enemies
    /// that have it, and would not aim again. The attack parameters stay, because the attack state
    /// still needs what the preparation aimed at.
    /// </summary>
    private static void RemovePattern(Entity entity) => entity
        .Remove<RandomPatrolStateTag>().Remove<NearWallsPatrolStateTag>().Remove<RandomMoveAwayStateTag>()
        .Remove<IdleStateCooldown>().Remove<RestWalkParameters>().Remove<NearWallsWalkParameters>().Remove<RandomMoveAwayParameters>()
        .Remove<ShortestPathPursuitStateTag>().Remove<ZigzagPursuitStateTag>()
        .Remove<SimpleAttackPrepareStateTag>().Remove<ComplexAttackPrepareStateTag>().Remove<JumpAttackPrepareStateTag>()
        .Remove<DashAttackPrepareTag>().Remove<UnitAnimationClipsInfo>().Remove<AnnouncedTag>()
        .Remove<JumpAttackStateTag>().Remove<DashAttackTag>().Remove<ComplexAttackStateTag>();

    /// <summary>
    /// The bound itself is not drawn: 2 and 5 give 2, 3 or 4. When the bound is not above the
    /// least, as with 3 and 3, the least is returned and Next is spared a reversed range.
    /// </summary>
    private int Draw(int least, int bound) => bound > least ? chance.SystemRandom.Next(least, bound) : least;
}
