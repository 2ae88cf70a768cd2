/*
 * Listens for BattleRoomClearedSignal from construction until Dispose and strips the attack tags
 * from whichever hero is current when it comes.
 */
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Heroes;

/// <summary>With the last enemy of a room the hero's attack ends, however far it has come.</summary>
internal sealed class StopManualAttackOnRoomClearService(ICharactersContainer characters, SignalBus signals) : IDisposable
{
    private readonly IDisposable _life = signals.SubscribeRx<BattleRoomClearedSignal>(_ => Stop(characters.HeroRx.CurrentValue));

    public void Dispose() => _life.Dispose();

    private static void Stop(IHeroController? hero)
    {
        // Covers both no hero and one whose entity is gone, so the removals below run only on an
        // entity that exists.
        if (hero is not { Entity.Exists: true }) return;
        // Taken from the hero's own entity alone, unlike the attack tags below.
        hero.Entity.Remove<BlockHeroRotationInCastDurationTag>();
        hero.Entity.RemoveInParentAndChildren<ManualAttackTriggerTag>();
        hero.Entity.RemoveInParentAndChildren<PlayerInAttackAnimationTag>();
        hero.Entity.RemoveInParentAndChildren<PlayerSkillAttackTag>();
        hero.Entity.RemoveInParentAndChildren<AttackTag>();
        hero.Entity.RemoveInParentAndChildren<StartAttackTag>();
    }
}
