namespace Brevane.Tarnwick.Enemies.Attacks;

/// <summary>Lets enemies with the simple behaviour attack once they have rested from their last attack.</summary>
[SuspendableSystem]
internal sealed class EnemyAttackSystem : EntitySystem
{
    private readonly Query _ended = Query.All<AttackEndTag, EnemyTag>().None<WaitEndAttackTag, InActiveTag>();

    private readonly Query _asking = Query.All<EnemyTag, CanAttackTag, StartAttackTag, AttackCooldown, NearestTarget>()
        .None<OptimalDistanceBehaviorTag, SpurtBehaviorTag, HauntEnemyBehaviorTag, InActiveTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _ended) AtFrameEnd.Remove<AttackEndTag>(enemy);
        foreach (var enemy in _asking)
        {
            if (!enemy.Read<AttackCooldown>().IsEnded(Time.Now)) continue;
            enemy.Write<AttackCooldown>().LastAttackTimeStamp = Time.Now;
            AtFrameEnd.Set(enemy, new AttackTag(IsReset: true));
            AtFrameEnd.Remove<StartAttackTag>(enemy);
        }
    }
}
