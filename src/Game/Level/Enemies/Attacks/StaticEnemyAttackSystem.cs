namespace Brevane.Tarnwick.Enemies.Attacks;

/// <summary>Lets enemies that never move attack whenever the hero is in reach. The length of the animation is their pause.</summary>
internal sealed class StaticEnemyAttackSystem : EntitySystem
{
    private readonly Query _ended = Query.All<EnemyTag, StaticEnemyBehaviorTag, AttackEndTag>().None<CanMoveTag, InActiveTag>();

    private readonly Query _ready = Query.All<EnemyTag, CanAttackTag, StaticEnemyBehaviorTag, AttackDistance, NearestTarget, AttackPositionStatus>()
        .None<InActiveTag, CanMoveTag, AttackTag, AttackEndTag, WaitEndAttackTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _ended)
        {
            AtFrameEnd.Remove<AttackTag>(enemy);
            AtFrameEnd.Remove<WaitEndAttackTag>(enemy);
            AtFrameEnd.Remove<AttackEndTag>(enemy);
        }
        foreach (var enemy in _ready)
        {
            if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target || enemy.Read<AttackDistance>().Distance is not { } reach) continue;
            var isInReach = Vector2.Distance(target.CurrentPosition, enemy.WorldPosition()) < reach;
            enemy.Change(new AttackPositionStatus(isInReach));
            if (!isInReach) continue;
            AtFrameEnd.Set(enemy, new AttackTag(IsReset: true));
            AtFrameEnd.Add<WaitEndAttackTag>(enemy);
        }
    }
}
