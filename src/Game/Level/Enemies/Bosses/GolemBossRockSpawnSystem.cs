namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Counts the rocks that the golem throws, and lets it throw the next one.</summary>
internal sealed class GolemBossRockSpawnSystem : EntitySystem
{
    private readonly Query _thrown = Query.All<AttackEndTag, EnemyTag, GolemBossRockAttack>().None<StartAttackTag, AttackTag>();

    private readonly Query _throwing = Query.All<EnemyTag, GolemBossBehaviorTag, GolemBossRockAttack, GolemAttackStatus>()
        .None<InActiveTag, StartAttackTag, AttackTag, DeadTag>();

    protected override void Update()
    {
        foreach (var golem in _thrown)
            if (--golem.Write<GolemBossRockAttack>().Quantity <= 0) golem.Remove<GolemBossRockAttack>().Set(new GolemAttackStatus(true));
        foreach (var golem in _throwing) golem.Add<StartAttackTag>();
    }
}
