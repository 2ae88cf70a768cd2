/*
 * Passes its query to the base class's Wander and supplies the cell to walk to. Enemies need
 * IdleSpawnPointStateTag, so one that has strayed too far and lost it does not wander until it is
 * back.
 */
using Brevane.Tarnwick.Enemies.Minds;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Lets calm enemies walk about the place where they appeared.</summary>
internal sealed class RestWalkSystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places) : WanderSystem(chance, grids)
{
    private readonly Query _calm = Query.All<RestWalkTag, EnemyTag, IdleSpawnPointStateTag, IdleStateCooldown, RestWalkParameters, SpawnPointContainer>()
        .None<MovementBlockTag, AggressiveStateTag, InActiveTag, DeadTag>();

    protected override void Update() => Wander(_calm);

    /// <summary>
    /// Measured from the spawn point and not from the enemy, so that one walk after another does
    /// not carry it away.
    /// </summary>
    protected override Cell ChooseCell(Entity enemy, ILevelGrid grid) => places.GetNearestWalkableGridPositionByDistance(
        grid, enemy.Read<SpawnPointContainer>().SpawnPosition, enemy.Read<RestWalkParameters>().RestStateDistance);
}
