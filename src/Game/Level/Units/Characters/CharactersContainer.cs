/*
 * Holds the current hero and the enemies of each room as reactive values, so that others can
 * follow their changes.
 */
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Enemies;
using R3;

namespace Brevane.Tarnwick.Characters;

internal sealed class CharactersContainer : ICharactersContainer
{
    private readonly Rx<IHeroController?> _hero = new(null);

    public ReadOnlyReactiveProperty<IHeroController?> HeroRx => _hero;

    public ReactiveMap<int, ReactiveList<IEnemy>> EnemiesRx { get; } = new();

    /// <summary>
    /// Null means that there is no hero.
    /// </summary>
    public void SetHero(IHeroController? hero) => _hero.Value = hero;

    public void RegisterEnemy(IEnemy enemy, int roomInstanceId)
    {
        // The first enemy of a room creates its list.
        if (EnemiesRx.TryGetValue(roomInstanceId, out var enemies)) enemies.Add(enemy);
        else EnemiesRx[roomInstanceId] = [enemy];
    }

    public void RemoveEnemy(IEnemy enemy, int roomInstanceId)
    {
        // An unknown room is ignored, and an emptied list stays under its room until ClearEnemies.
        if (EnemiesRx.TryGetValue(roomInstanceId, out var enemies)) enemies.Remove(enemy);
    }

    public void ClearEnemies() => EnemiesRx.Clear();
}
