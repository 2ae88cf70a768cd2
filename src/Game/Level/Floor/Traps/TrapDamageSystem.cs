/*
 * Turns the target that TrapTargetSystem stored into damage through TryHit, then starts the trap's
 * cooldown and clears the target.
 */
namespace Brevane.Tarnwick.Traps;

/// <summary>Hurts whom a trap has caught. Enemies know their way about and lose only a fifth.</summary>
internal sealed class TrapDamageSystem : EntitySystem
{
    private const float ForEnemies = .2f;

    private readonly Query _traps = Query.All<TrapTag, TriggeredTrapTag, AttackCooldown, TrapTarget, DamageMaxHealth>()
        .None<BrokenTrapTag, InActiveTag, DeepTrapTag>();

    protected override void Update()
    {
        foreach (var trap in _traps)
        {
            var victim = trap.Read<TrapTarget>().Value;
            // At a PercentageValue of .5 a hero loses half of its greatest health, an enemy a
            // tenth.
            var share = trap.Read<DamageMaxHealth>().PercentageValue * (victim.Has<EnemyTag>() ? ForEnemies : 1);
            // The cooldown is asked first, since TryHit already appends the damage. A refused hit
            // leaves target and cooldown unchanged.
            if (trap.Read<AttackCooldown>().IsActive(Time.Now) || !victim.TryHit(share)) continue;
            trap.Write<AttackCooldown>().LastAttackTimeStamp = Time.Now;
            trap.Write<TrapTarget>() = default;
        }
    }
}
