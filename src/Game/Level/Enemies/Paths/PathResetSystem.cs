/*
 * Serves ResetPathTag: the index goes to -1, which the other path systems read as no path, and the
 * next position is dropped. LockedPosition stays, so the enemy keeps its cell.
 */
namespace Brevane.Tarnwick.Enemies.Paths;

/// <summary>Lets enemies forget their path.</summary>
internal sealed class PathResetSystem : EntitySystem
{
    private readonly Query _resetting = Query.All<EnemyTag, ResetPathTag, PathfinderHelper, MovementPositionContainer>().None<DisposeTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _resetting)
        {
            enemy.Change(new PathfinderHelper(-1));
            enemy.Write<MovementPositionContainer>().IsNextPosExist = false;
            enemy.Remove<ResetPathTag>();
        }
    }
}
