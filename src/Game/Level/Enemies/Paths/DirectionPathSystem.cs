/*
 * Turns the next position that PathGridUpdateSystem writes into a MoveDirection. Stop clears the
 * direction and adds ResetPathTag, on which PathResetSystem then drops the path. Enemies that
 * attack are left out, so their direction is not touched here.
 */
using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Enemies.Paths;

/// <summary>Turns enemies towards the next cell of their path, and stops those that have none, find it taken or have run into the hero.</summary>
[SuspendableSystem]
internal sealed class DirectionPathSystem : EntitySystem
{
    private readonly Query _walking = Query.All<EnemyTag, MoveDirection, PathfinderHelper, MovementPositionContainer, Position>()
        .None<InActiveTag, AttackGlobalStateTag, AttackTag, StartAttackTag>();

    private readonly Query _asleep = Query.All<MoveDirection, InActiveTag>();

    protected override void Update()
    {
        var (ways, paths) = (Entities.ValuesOf<MovementPositionContainer>(), Entities.ValuesOf<PathfinderHelper>());
        foreach (var enemy in _walking)
        {
            var way = ways[enemy];
            // An index below 0 means no path. With a path, the next position is still missing
            // while another enemy holds that cell.
            var isWalking = way.IsNextPosExist && paths[enemy].PathIndex >= 0;
            // Only a step towards the hero is stopped: with him at (2, 1) from the enemy, a step
            // of (1, 0) gives 2 and stops, (-1, 0) gives -2 and goes on.
            var isStopped = isWalking && IsStoppedByHero(enemy, way.NextPosWorldValue);
            if (isWalking && !isStopped) GoTo(enemy, way.NextPosWorldValue);
            else if (isStopped || enemy.Read<MoveDirection>().Value != default) Stop(enemy);
        }
        foreach (var enemy in _asleep) enemy.Change(new MoveDirection());
    }

    private static void GoTo(Entity enemy, Vector2 place) => enemy.Change(new MoveDirection((place - enemy.WorldPosition()).Normalized()));

    /// <summary>Large enemies cannot walk through him. They may still walk away.</summary>
    private static bool IsStoppedByHero(Entity enemy, Vector2 next) =>
        enemy.Object<CharacterColliderService>() is { IsCollisionWithHero: true }
        && Vector2.Dot(next - enemy.WorldPosition(), enemy.Read<NearestTarget>().CurrentPosition - enemy.WorldPosition()) > 0;

    private void Stop(Entity enemy)
    {
        enemy.Change(new MoveDirection());
        enemy.Add<ResetPathTag>();
        // The index still shows the path that was broken off, since the tag is handled elsewhere.
        // An enemy whose path had ended, at -1, asks for no new one here.
        if (enemy.Read<PathfinderHelper>().PathIndex >= 0) enemy.LookForAWaySoon(Time.Now);
    }
}
