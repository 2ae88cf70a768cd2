using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Leads enemies that have calmed down back to where they appeared.</summary>
public sealed class MovementToSpawnSystem(ILevelGridsContainer grids) : EntitySystem
{
    private readonly Query _calm = Query.All<EnemyTag, NeedFindPathToSpawnPointTag, SpawnPointContainer, MovementPositionContainer>()
        .None<MovementBlockTag, AggressiveStateTag, PathfindingParams, InActiveTag>();

    protected override void Update()
    {
        foreach (var enemy in _calm)
        {
            if (!enemy.Has<IdleSpawnPointStateTag>() && grids.TryGetGrid(enemy, out var grid))
                enemy.GoTo(grid, grid.GetXy(enemy.Read<SpawnPointContainer>().SpawnPosition));
            enemy.Remove<NeedFindPathToSpawnPointTag>();
        }
    }
}
