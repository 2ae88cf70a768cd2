/*
 * Chooses cells at a set distance from the spawn point for enemies with the RandomPatrolStateTag
 * pattern, when Wander asks for one.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Lets enemies walk about the place where they appeared.</summary>
internal sealed class RandomPatrolMovementSystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places)
    : WanderSystem(chance, grids)
{
    private readonly Query _enemies = Query.All<RandomPatrolStateTag, EnemyTag, IdleStateCooldown, RestWalkParameters, SpawnPointContainer>()
        .Any<PatrolGlobalStateTag, PostAttackGlobalStateTag>().None<MovementBlockTag, InActiveTag, DeadTag>();

    protected override void Update() => Wander(_enemies);

    /// <summary>
    /// Measuring from the spawn point and not from the enemy keeps repeated walks from drifting
    /// away. The distance was drawn when the state began.
    /// </summary>
    protected override Cell ChooseCell(Entity enemy, ILevelGrid grid) => places.GetNearestWalkableGridPositionByDistance(
        grid, enemy.Read<SpawnPointContainer>().SpawnPosition, enemy.Read<RestWalkParameters>().RestStateDistance);
}
