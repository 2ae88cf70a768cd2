using Brevane.Tarnwick.Data.Models;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Shots;

/// <summary>Turns attacks into shots.</summary>
internal interface IAttackService
{
    /// <summary>Told of each attack of the hero that has sent out its shots, and whether it was the power attack.</summary>
    event Action<bool>? HeroAttackCreated;

    /// <summary>Lets the hero shoot.</summary>
    /// <param name="setupActionIds">Rows of values for the shots, in their order.</param>
    /// <param name="archetypeExtensionsIds">What artifacts add to the shots.</param>
    void AttackOfHero(
        Entity hero, IReadOnlyList<string> setupActionIds, ReadOnlySpan<Vector2> startPositions,
        IReadOnlyCollection<string> archetypeExtensionsIds);

    /// <summary>Lets an enemy strike, and ends its attack unless its behaviour does that itself.</summary>
    /// <param name="amount">How many shots, where the mode leaves it open.</param>
    /// <param name="delay">Seconds from one shot to the next, where they come one after another.</param>
    void AttackOfEnemy(
        Entity enemy, AttackMode mode, string ammoPrefabName, string ammoSetupId, ReadOnlySpan<Vector2> startPositions,
        IReadOnlyDictionary<AmmoFxEvent, string> sounds, int amount = 1, float delay = 0);

    /// <summary>Lets someone beside an enemy strike at the enemy's target. The enemy's own attack goes on.</summary>
    void AttackOfCompanion(Entity enemy, IEnemyChildModel companion, Vector2 startPosition);

    /// <summary>Makes a single shot.</summary>
    /// <param name="parent">Whose damage it does: a unit, or a shot that sends out others. Without one it hurts nobody.</param>
    void SpawnAmmoOnPosition(
        Entity parent, string ammoPrefabName, Vector2 position, Vector2 direction, string ammoSetupId, IReadOnlyDictionary<AmmoFxEvent, string> sounds,
        params SetupAction[] setupActions);
}
