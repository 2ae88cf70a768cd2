using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Enemies;
using R3;

namespace Brevane.Tarnwick.Characters;

/// <summary>Who lives in the level.</summary>
internal interface ICharactersContainer
{
    ReadOnlyReactiveProperty<IHeroController?> HeroRx { get; }

    /// <summary>The living enemies by the instance id of their room.</summary>
    ReactiveMap<int, ReactiveList<IEnemy>> EnemiesRx { get; }

    void SetHero(IHeroController? hero);

    void RegisterEnemy(IEnemy enemy, int roomInstanceId);

    void RemoveEnemy(IEnemy enemy, int roomInstanceId);

    void ClearEnemies();
}
