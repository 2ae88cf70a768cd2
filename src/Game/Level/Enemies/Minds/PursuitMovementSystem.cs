/*
 * Gives chasing enemies a place beside their target to walk to. LookAfterTarget marks those that
 * need a new path with NeedFindPathToTargetTag, and ChooseCell then sets a TargetMovementPosition
 * for the marked ones. The two sealed classes differ only in the tag by which they choose their
 * enemies.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>
/// Keeps the path of a chasing enemy led to its target: anew when the target has moved, and when the enemy has run out of path.
/// </summary>
/// <typeparam name="TState">The way of chasing.</typeparam>
internal abstract class PursuitMovementSystem<TState>(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private const float Noticed = .25f;
    private const int Beside = 1;

    private readonly Query _chasers = Query.All<TState, PursuitGlobalStateTag, EnemyTag, CanMoveTag, NearestTarget, NeedFindPathCooldown>()
        .None<MovementBlockTag, InActiveTag>();

    private readonly Query _asking = Query.All<TState, PursuitGlobalStateTag, EnemyTag, NeedFindPathToTargetTag, NearestTarget>();

    protected override void Update()
    {
        foreach (var chaser in _chasers) LookAfterTarget(chaser);
        foreach (var chaser in _asking) ChooseCell(chaser);
    }

    private void LookAfterTarget(Entity chaser)
    {
        var target = chaser.Read<NearestTarget>();
        if (Vector2.Distance(target.PrevPosition, target.CurrentPosition) < Noticed)
        {
            // While the target keeps still, a new path is needed only when none is left, which a
            // PathIndex below zero tells. The cooldown then stops the enemy from asking in every
            // frame; a target that has moved is followed without regard to it.
            if (chaser.Read<PathfinderHelper>().PathIndex >= 0 || chaser.Read<NeedFindPathCooldown>().IsActive(Time.Now)) return;
            chaser.Write<NeedFindPathCooldown>().Reset(Time.Now);
        }
        // Moved only together with a request, so small steps of the target add up: at .1 a frame
        // the third step makes .3, which is no longer below Noticed.
        chaser.Write<NearestTarget>().PrevPosition = target.CurrentPosition;
        chaser.Add<NeedFindPathToTargetTag>();
    }

    private void ChooseCell(Entity chaser)
    {
        var target = chaser.Read<NearestTarget>();
        if (target.Value.IsNull || !grids.TryGetGrid(chaser, out var grid)) return;
        chaser.Change(new TargetMovementPosition(grids.ChoosePlaceAround(places, grid, chaser, target.CurrentPosition, Beside)));
    }
}

internal sealed class ShortestPathPursuitMovementSystem(ILevelGridsContainer grids, IGridHelperService places)
    : PursuitMovementSystem<ShortestPathPursuitStateTag>(grids, places);

internal sealed class ZigzagPursuitMovementSystem(ILevelGridsContainer grids, IGridHelperService places)
    : PursuitMovementSystem<ZigzagPursuitStateTag>(grids, places);
