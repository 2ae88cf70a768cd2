namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Wakes enemies that are shot from afar. It looks at the hits, since the shots that dealt them may be gone in the next frame.</summary>
internal sealed class TakeDamageAggressiveSystem : EntitySystem
{
    private readonly Query _calm = Query.All<SimpleEnemyBehaviorTag, AggressiveCooldown, Damage>().None<AggressiveStateTag, InActiveTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _calm)
        {
            if (enemy.Buffer<Damage>().IsEmpty) continue;
            enemy.Add<AggressiveStateTag>();
            enemy.Write<AggressiveCooldown>().SetLastTime(Time.Now);
        }
    }
}
