/*
 * Shifts positions by velocity and frame time, for two groups of units: those that are not
 * attacking, and those whose attack is itself a charge.
 */
namespace Brevane.Tarnwick.Movement;

/// <summary>Moves enemies, shots and all else that needs no physics.</summary>
[SuspendableSystem]
internal sealed class MovementViaTranslationSystem : EntitySystem
{
    private readonly Query _movers = Query.All<Position, MoveDirection, MoveSpeed, MoveSpeedMultiplier>()
        .None<MainPlayerTag, BlockWalkOrIdleAnimationTag, DeadTag, MovementBlockTag, AttackGlobalStateTag, AttackTag, StartAttackTag>();

    /// <summary>
    /// Requires the AttackTag that the other query rules out, so no unit is in both and moves twice
    /// in a frame.
    /// </summary>
    private readonly Query _chargers = Query.All<SpurtAttackTag, AttackTag, Position, MoveDirection, MoveSpeed, MoveSpeedMultiplier>()
        .None<MainPlayerTag, BlockWalkOrIdleAnimationTag, DeadTag, MovementBlockTag>();

    protected override void Update()
    {
        foreach (var mover in _movers) Move(mover);
        foreach (var charger in _chargers) Move(charger);
    }

    private void Move(Entity mover)
    {
        // Without a direction the position is not written at all.
        if (mover.Read<MoveDirection>().Value != default) mover.Write<Position>().Value += Velocity.Of(mover) * Time.Delta;
    }
}
