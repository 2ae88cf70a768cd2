using Brevane.Tarnwick.Enemies.Minds;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Wakes enemies when their target comes near, and lets them go home when it has stayed away long enough.</summary>
/// <typeparam name="TBehavior">The mark of the behaviour.</typeparam>
internal abstract class AggressionSystem<TBehavior>(AggroMarks marks) : EntitySystem
{
    private readonly Query _enemies = Query.All<TBehavior, EnemyTag, NearestTarget, AggressivePositionStatus, Position>()
        .None<MovementBlockTag, InActiveTag, DeadTag>();

    /// <summary>Whether it ever forgets.</summary>
    protected virtual bool CalmsDown => true;

    protected virtual float AggressiveDistance(Entity enemy) => enemy.Read<BehaviorParameters>().AggressiveDistance;

    protected override void Update()
    {
        foreach (var enemy in _enemies)
        {
            if (!enemy.Read<NearestTarget>().Value.IsNull) Look(enemy);
            if (CalmsDown && enemy.Has<AggressiveStateTag>()) Calm(enemy);
        }
    }

    private void Look(Entity enemy)
    {
        var isNear = Vector2.Distance(enemy.Read<NearestTarget>().CurrentPosition, enemy.WorldPosition()) < AggressiveDistance(enemy);
        var hasChanged = enemy.Change(new AggressivePositionStatus(isNear));
        if (isNear)
        {
            enemy.Add<AggressiveStateTag>();
            if (!enemy.Has<HasNoticedTag>() && enemy.Object<Enemy>() is { } seeing) marks.ShowNotice(seeing);
        }
        else if (hasChanged && CalmsDown) enemy.Write<AggressiveCooldown>().SetLastTime(Time.Now);
    }

    private void Calm(Entity enemy)
    {
        if (!enemy.Write<AggressiveCooldown>().IsEnded(Time.Now) || enemy.Read<AggressivePositionStatus>().IsActive) return;
        enemy.Remove<AggressiveStateTag>().Add<ResetPathTag>().Add<NeedFindPathToSpawnPointTag>();
    }
}

internal sealed class DetermineAggressiveStateSystem(AggroMarks marks) : AggressionSystem<SimpleEnemyBehaviorTag>(marks);

internal sealed class DetermineAggressiveStateOptimalDistanceBehaviorSystem(AggroMarks marks) : AggressionSystem<OptimalDistanceBehaviorTag>(marks);

internal sealed class DetermineAggressiveStateHauntBehaviorSystem(AggroMarks marks) : AggressionSystem<HauntEnemyBehaviorTag>(marks)
{
    protected override bool CalmsDown => false;
}

internal sealed class DetermineAggressiveStateSpurtBehavior(AggroMarks marks) : AggressionSystem<SpurtBehaviorTag>(marks)
{
    protected override float AggressiveDistance(Entity enemy) => enemy.Read<SpurtBehaviorParameters>().AggressiveDistance;
}
