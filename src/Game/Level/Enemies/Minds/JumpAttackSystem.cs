/*
 * Moves attacking enemies from the start of their jump to its target while they have
 * AttackStartTag, and takes the tag off on landing. JumpAttackParameters must have been aimed
 * before.
 */
namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Carries an enemy through its jump, from the moment when it leaves the ground.</summary>
internal sealed class JumpAttackSystem : EntitySystem
{
    private readonly Query _jumping =
        Query.All<AttackGlobalStateTag, JumpAttackStateTag, EnemyTag, AttackStartTag, JumpAttackParameters, Position, AttackSpeedMultiplier>()
            .None<InActiveTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _jumping)
        {
            ref var jump = ref enemy.Write<JumpAttackParameters>();
            // A target of (0, 0) counts as none: the enemy stays where it is.
            if (jump.AttackTargetPosition == default) continue;
            // Progress runs from 0 to 1, so a multiplier of 2 makes a jump of half a second. Min
            // keeps the last frame from overshooting.
            jump.CurrentJumpTime = MathF.Min(1, jump.CurrentJumpTime + Time.Delta * enemy.Read<AttackSpeedMultiplier>().Value);
            enemy.Write<Position>().Value = Vector2.Lerp(jump.AttackStartPosition, jump.AttackTargetPosition, jump.CurrentJumpTime);
            if (jump.CurrentJumpTime >= 1) AtFrameEnd.Remove<AttackStartTag>(enemy);
        }
    }
}
