using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Tells each time that an enemy comes within the hero's reach.</summary>
internal sealed class EnemyInAttackRadiusObserver(ICharactersContainer characters, SignalBus signals) : IDisposable
{
    private readonly IDisposable _life = characters.HeroRx.Where(hero => hero is not null).Take(1)
        .SelectMany(hero => hero!.IsAttackRadius).Where(isInReach => isInReach).Subscribe(_ => signals.Fire(new EnemyInAttackRadiusTrigger()));

    public void Dispose() => _life.Dispose();
}
