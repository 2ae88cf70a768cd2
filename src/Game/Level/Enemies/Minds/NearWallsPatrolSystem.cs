/*
 * Chooses cells near walls for enemies with the NearWallsPatrolStateTag pattern; Wander in the
 * base class decides when, and calls ChooseCell.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Lets enemies sneak along the walls.</summary>
internal sealed class NearWallsPatrolSystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places)
    : WanderSystem(chance, grids)
{
    /// <summary>
    /// Either state tag will do, since the same pattern can be set for patrol and after an attack.
    /// </summary>
    private readonly Query _enemies = Query.All<NearWallsPatrolStateTag, EnemyTag, IdleStateCooldown, NearWallsWalkParameters>()
        .Any<PatrolGlobalStateTag, PostAttackGlobalStateTag>().None<MovementBlockTag, InActiveTag, DeadTag, DisposeTag>();

    protected override void Update() => Wander(_enemies);

    protected override Cell ChooseCell(Entity enemy, ILevelGrid grid)
    {
        var walk = enemy.Read<NearWallsWalkParameters>();
        // Searches from where the enemy stands now, not from its spawn point, so its walks can
        // lead it on through the room.
        return places.GetNearestWalkableGridPositionNearWalls(grid, enemy.WorldPosition(), walk.MaxTravelDistance, walk.MaxDistanceFromWalls);
    }
}
