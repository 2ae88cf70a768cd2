/*
 * Sends enemies in the post-attack state to a cell at a random distance from their target,
 * whenever Wander finds their pause over.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Lets enemies that have struck take another place around the hero.</summary>
internal sealed class RandomMoveAwaySystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places)
    : WanderSystem(chance, grids)
{
    /// <summary>
    /// RandomMoveAwayParameters is not asked for here although ChooseCell reads it:
    /// EnemyStateService sets it together with the tag.
    /// </summary>
    private readonly Query _enemies = Query.All<RandomMoveAwayStateTag, PostAttackGlobalStateTag, EnemyTag, IdleStateCooldown, NearestTarget>()
        .None<MovementBlockTag, InActiveTag, DeadTag>();

    protected override void Update() => Wander(_enemies);

    protected override Cell ChooseCell(Entity enemy, ILevelGrid grid)
    {
        var walk = enemy.Read<RandomMoveAwayParameters>();
        // Drawn anew for each walk: from 2 to 6, a draw of .5 gives 4.
        var distance = walk.MinDistance + (walk.MaxDistance - walk.MinDistance) * Chance.SystemRandom.NextSingle();
        return places.GetNearestWalkableGridPositionByDistance(grid, enemy.Read<NearestTarget>().CurrentPosition, distance);
    }
}
