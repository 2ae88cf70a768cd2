namespace Brevane.Tarnwick.Enemies.Attacks;

/// <summary>Lets enemies attack at once whose behaviour sets the pace of its attacks itself.</summary>
internal sealed class EnemyAttackOptimalDistanceBehaviorSystem : EntitySystem
{
    private readonly Query _asking = Query.All<EnemyTag, CanAttackTag, StartAttackTag>()
        .Any<OptimalDistanceBehaviorTag, SpurtBehaviorTag, HauntEnemyBehaviorTag>().None<DeadTag>();

    private readonly Query _ended = Query.All<EnemyTag, AttackEndTag, HauntEnemyBehaviorTag>();

    protected override void Update()
    {
        foreach (var enemy in _ended)
        {
            AtFrameEnd.Remove<AttackTag>(enemy);
            AtFrameEnd.Remove<AttackEndTag>(enemy);
        }
        foreach (var enemy in _asking)
        {
            AtFrameEnd.Set(enemy, new AttackTag(IsReset: true));
            AtFrameEnd.Remove<StartAttackTag>(enemy);
        }
    }
}
