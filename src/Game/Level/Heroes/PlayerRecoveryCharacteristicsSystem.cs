/*
 * Turns each BattleRoomClearedSignal into a request for healing, sized by the hero's
 * HealthRecovery characteristic, until Dispose ends the subscription.
 */
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Heals the hero a little after each cleared room.</summary>
internal sealed class PlayerRecoveryCharacteristicsSystem(
    ICharactersContainer characters, IAllHeroesCharacteristicsProvider heroes, EntityManager entities, SignalBus signals) : IDisposable
{
    private readonly IDisposable _life = signals.SubscribeRx<BattleRoomClearedSignal>(_ => Heal(characters, heroes, entities));

    public void Dispose() => _life.Dispose();

    private static void Heal(ICharactersContainer characters, IAllHeroesCharacteristicsProvider heroes, EntityManager entities)
    {
        if (characters.HeroRx.CurrentValue is not { } hero || heroes.GetHeroCharacteristics(hero.DbId) is not { } characteristics) return;
        // Read at the moment of the signal, so a change of the characteristic counts from the next
        // cleared room.
        var recovery = characteristics.GetStatRx(CharacteristicsType.HealthRecovery).CurrentValue;
        // Health is not written here; the amount travels on an entity of its own, marked with
        // HealPlayerTag.
        entities.Create().Add<HealPlayerTag>().Append(new HealAbsolut(recovery));
    }
}
