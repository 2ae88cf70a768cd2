/*
 * Blocks movement and attacks of an effect's targets and interrupts the attack an enemy is making.
 * StunnedTag then records that the stun came about, which StunEffectDestroySystem demands before
 * it lifts the blocks.
 */
using Brevane.Tarnwick.Enemies;

namespace Brevane.Tarnwick.Effects.Actions;

internal sealed class StunEffectSystem : EntitySystem
{
    private readonly Query _effects = Query.All<StunEffectTag, EffectActionTag, EffectTarget>().None<DisposeTag, EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
        {
            foreach (var target in effect.Buffer<EffectTarget>()) Stun(target.Target);
            effect.Remove<EffectActionTag>().Add<StunnedTag>();
        }
    }

    private static void Stun(Entity target)
    {
        // A target without the blocker buffer is passed over whole, so its attack goes on, too.
        if (!target.Has<InteractionBlocker>()) return;
        target.Append(new InteractionBlocker(InteractionBlockType.MovementBlock), new(InteractionBlockType.AttackBlock));
        target.Object<EnemyAttackEventHandler>()?.Interrupt();
    }
}
