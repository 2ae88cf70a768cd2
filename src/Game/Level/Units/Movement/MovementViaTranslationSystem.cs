namespace Brevane.Tarnwick.Movement;

/// <summary>Moves enemies, shots and all else that needs no physics.</summary>
[SuspendableSystem]
internal sealed class MovementViaTranslationSystem : EntitySystem
{
    private readonly Query _movers = Query.All<Position, MoveDirection, MoveSpeed, MoveSpeedMultiplier>()
        .None<MainPlayerTag, BlockWalkOrIdleAnimationTag, DeadTag, MovementBlockTag, AttackGlobalStateTag, AttackTag, StartAttackTag>();

    private readonly Query _chargers = Query.All<SpurtAttackTag, AttackTag, Position, MoveDirection, MoveSpeed, MoveSpeedMultiplier>()
        .None<MainPlayerTag, BlockWalkOrIdleAnimationTag, DeadTag, MovementBlockTag>();

    protected override void Update()
    {
        var (ways, places) = (Entities.ValuesOf<MoveDirection>(), Entities.ValuesOf<Position>());
        foreach (var mover in _movers)
            if (ways[mover].Value != default) places.Write(mover).Value += Velocity.Of(mover) * Time.Delta;
        foreach (var charger in _chargers)
            if (ways[charger].Value != default) places.Write(charger).Value += Velocity.Of(charger) * Time.Delta;
    }
}
