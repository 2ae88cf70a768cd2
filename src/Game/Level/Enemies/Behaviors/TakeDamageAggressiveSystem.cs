using Brevane.Tarnwick.Data.Models.EnemyBehavior;
using Brevane.Tarnwick.Enemies.Minds;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>
/// Wakes enemies that are shot from afar, whatever their behaviour, and keeps them awake as long as it goes on. It looks at the hits, since the
/// shots that dealt them may be gone in the next frame.
/// </summary>
internal sealed class TakeDamageAggressiveSystem(AggroMarks marks) : EntitySystem
{
    private readonly Query _enemies = Query.All<EnemyTag, AggressiveCooldown, Damage>().None<InActiveTag, DeadTag>();

    /// <summary>Those with a mind.</summary>
    private readonly Query _patrol = Query.All<EnemyTag, PatrolGlobalStateTag, Damage>().None<InActiveTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _enemies)
        {
            if (enemy.Buffer<Damage>().IsEmpty) continue;
            enemy.Add<AggressiveStateTag>();
            enemy.Write<AggressiveCooldown>().SetLastTime(Time.Now);
            if (enemy.Object<Enemy>() is { } hurt) marks.ShowNotice(hurt);
        }
        foreach (var enemy in _patrol)
            if (!enemy.Buffer<Damage>().IsEmpty && enemy.Object<Enemy>() is { CurrentState: PatrolStateModel { AggressiveOnDamage: true } } hurt)
                hurt.SceneObject.Get<EnemyAIFSMController>().Fire(EnemyAITrigger.EnemyInAggressionRadius);
    }
}
