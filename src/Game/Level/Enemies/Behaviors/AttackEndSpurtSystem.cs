namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Lets a charging enemy go on when its attack is over, which may have been before it stopped.</summary>
internal sealed class AttackEndSpurtSystem : EntitySystem
{
    private readonly Query _ended = Query.All<SpurtBehaviorTag, EnemyTag, AttackEndTag>().None<SpurtAttackTag>();

    protected override void Update()
    {
        foreach (var enemy in _ended) enemy.Remove<WaitEndAttackTag>().Remove<AttackEndTag>().Remove<AttackTag>();
    }
}
