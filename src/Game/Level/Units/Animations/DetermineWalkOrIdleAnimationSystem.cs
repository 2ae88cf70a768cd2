/*
 * Chooses between "Idle" and "Walk" for units that neither attack nor have another state waiting
 * to be applied. Show asks only when the state differs, so a walk is not restarted at each update.
 */
namespace Brevane.Tarnwick.Animations;

/// <summary>Lets units walk or stand, as long as nothing else is to be seen.</summary>
internal sealed class DetermineWalkOrIdleAnimationSystem : EntitySystem
{
    /// <summary>
    /// The queries below leave out blocked units, so one stopped in mid-step would go on walking
    /// without this.
    /// </summary>
    private readonly Query _stunned = Query.All<AnimationState>().Added<MovementBlockTag>().None<DeadTag>();

    private readonly Query _static = Query.All<StaticEnemyBehaviorTag, AnimationState>()
        .None<AttackTag, StartAttackTag, AnimationStateChangedTag, BlockWalkOrIdleAnimationTag, DeadTag, MovementBlockTag, WaitEndAttackTag>();

    private readonly Query _moving = Query.All<AnimationState, MoveDirection>()
        .None<AttackTag, StartAttackTag, AnimationStateChangedTag, BlockWalkOrIdleAnimationTag, DeadTag, MovementBlockTag, WaitEndAttackTag>();

    protected override void Update()
    {
        foreach (var unit in _stunned) unit.Show("Idle");
        foreach (var unit in _static) unit.Show("Idle");
        // A direction of zero means standing.
        foreach (var unit in _moving) unit.Show(unit.Read<MoveDirection>().Value == default ? "Idle" : "Walk");
    }
}
