namespace Brevane.Tarnwick.Enemies.Paths;

/// <summary>Turns enemies towards the next cell of their path, and stops those that have none or find it taken.</summary>
[SuspendableSystem]
internal sealed class DirectionPathSystem : EntitySystem
{
    private readonly Query _walking = Query.All<EnemyTag, MoveDirection, PathfinderHelper, MovementPositionContainer, Position>()
        .None<InActiveTag, AttackGlobalStateTag, AttackTag, StartAttackTag>();

    private readonly Query _asleep = Query.All<MoveDirection, InActiveTag>();

    protected override void Update()
    {
        foreach (var enemy in _walking)
        {
            var way = enemy.Read<MovementPositionContainer>();
            if (way.IsNextPosExist && enemy.Read<PathfinderHelper>().PathIndex >= 0) GoTo(enemy, way.NextPosWorldValue);
            else if (enemy.Read<MoveDirection>().Value != default) Stop(enemy);
        }
        foreach (var enemy in _asleep) enemy.Change(new MoveDirection());
    }

    private static void GoTo(Entity enemy, Vector2 place) => enemy.Change(new MoveDirection((place - enemy.WorldPosition()).Normalized()));

    private void Stop(Entity enemy)
    {
        enemy.Change(new MoveDirection());
        enemy.Add<ResetPathTag>();
        if (enemy.Read<PathfinderHelper>().PathIndex >= 0) enemy.LookForAWaySoon(Time.Now);
    }
}
