/*
 * Works off NeedFindPathToSpawnPointTag, which stays on the enemy during the whole walk. When a
 * path runs out before the enemy is home, the tag leads to another try after the cooldown.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Leads enemies that have calmed down back to where they appeared.</summary>
internal sealed class MovementToSpawnSystem(ILevelGridsContainer grids) : EntitySystem
{
    private readonly Query _calm = Query.All<EnemyTag, NeedFindPathToSpawnPointTag, SpawnPointContainer, PathfinderHelper, NeedFindPathCooldown>()
        .None<MovementBlockTag, AggressiveStateTag, PathfindingParams, InActiveTag>();

    protected override void Update()
    {
        foreach (var enemy in _calm)
        {
            // IdleSpawnPointStateTag means that the enemy is near enough, so the request is
            // dropped.
            if (enemy.Has<IdleSpawnPointStateTag>()) enemy.Remove<NeedFindPathToSpawnPointTag>();
            else if (enemy.Read<PathfinderHelper>().PathIndex < 0 && !enemy.Read<NeedFindPathCooldown>().IsActive(Time.Now)) GoHome(enemy);
        }
    }

    private void GoHome(Entity enemy)
    {
        // Leaving here does not start the cooldown, so the next update tries again.
        if (!grids.TryGetGrid(enemy, out var grid)) return;
        enemy.GoTo(grid, grid.GetXy(enemy.Read<SpawnPointContainer>().SpawnPosition));
        enemy.Write<NeedFindPathCooldown>().Reset(Time.Now);
    }
}
