/*
 * Holds the timing shared by the wandering systems: each passes its query to Wander, which calls
 * back its ChooseCell for enemies whose pause has ended.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Lets enemies walk somewhere whenever they have paused long enough.</summary>
internal abstract class WanderSystem(IRandomProvider chance, ILevelGridsContainer grids) : EntitySystem
{
    protected IRandomProvider Chance => chance;

    protected void Wander(Query enemies)
    {
        var time = Time.Now;
        foreach (var enemy in enemies)
        {
            if (!enemy.Read<IdleStateCooldown>().IsEnded(time) || !grids.TryGetGrid(enemy, out var grid)) continue;
            enemy.GoTo(grid, ChooseCell(enemy, grid));
            // The pause starts when the walk is ordered, not when it is done, so the time spent
            // walking counts towards it.
            enemy.Write<IdleStateCooldown>().SetLastTime(time, chance.SystemRandom.NextSingle());
        }
    }

    protected abstract Cell ChooseCell(Entity enemy, ILevelGrid grid);
}
