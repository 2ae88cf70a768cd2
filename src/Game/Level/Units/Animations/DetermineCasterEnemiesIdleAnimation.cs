/*
 * Asks for "Idle" while the attack cooldown of a unit without a move direction is running, unless
 * an attack, a block or another requested state comes first.
 */
namespace Brevane.Tarnwick.Animations;

/// <summary>Lets those that cannot walk stand still between their attacks.</summary>
internal sealed class DetermineCasterEnemiesIdleAnimation : EntitySystem
{
    private readonly Query _casters = Query.All<AnimationState, AttackCooldown>()
        .None<AttackTag, AnimationStateChangedTag, BlockWalkOrIdleAnimationTag, DeadTag, MovementBlockTag, MoveDirection, InActiveTag>();

    protected override void Update()
    {
        foreach (var caster in _casters)
            if (caster.Read<AttackCooldown>().IsActive(Time.Now)) caster.Show("Idle");
    }
}
