/*
 * Looks for a unit within reach of a trap that is out and off cooldown, and either stores it as
 * the TrapTarget that TrapDamageSystem hurts or breaks the trap.
 */
namespace Brevane.Tarnwick.Traps;

/// <summary>Lets a trap that springs catch who stands on it, or break under boots that can do that.</summary>
internal sealed class TrapTargetSystem : EntitySystem
{
    private readonly Query _traps =
        Query.All<TrapTag, TrapTarget, AttackCooldown, AttackDistance, Position, SceneObject>().None<InActiveTag, BrokenTrapTag>();
    private readonly Query _units = Query.All<CanReceiveDamage, Position>().None<IgnoreTrapsTag, DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var trap in _traps)
        {
            if (trap.Read<AttackCooldown>().IsActive(Time.Now)) continue;
            if (trap.Object<SceneObject>()?.Find<ITrapController>() is not { AttackInProcess: true } controller) continue;
            if (FindVictim(trap) is not { IsNull: false } victim) continue;
            if (victim.Has<TrapBreakerTag>() && trap.Has<CanBeBrokenTrapTag>())
            {
                // The tag takes the trap out of this query and of TrapDamageSystem's, so it
                // catches nobody from then on. The breaker is not stored as a target.
                trap.Add<BrokenTrapTag>();
                controller.TrySetTrapBrokenState(true);
            }
            else trap.Write<TrapTarget>() = new(victim);
        }
    }

    /// <summary>
    /// With several units in reach the last in query order wins, not the nearest. With none the
    /// result is the null entity.
    /// </summary>
    private Entity FindVictim(Entity trap)
    {
        Entity victim = default;
        foreach (var unit in _units)
            if (Vector2.DistanceSquared(unit.WorldPosition(), trap.WorldPosition()) <= trap.Read<AttackDistance>().DistanceSqr) victim = unit;
        return victim;
    }
}
