namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Wakes enemies that are shot from afar.</summary>
internal sealed class TakeDamageAggressiveSystem : EntitySystem
{
    private readonly Query _shots = Query.All<Ammo, NearestTarget>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
        {
            var hit = shot.Read<NearestTarget>().Value;
            if (!hit.Has<PlayerTargetTag>() || !hit.Has<SimpleEnemyBehaviorTag>() || hit.Has<AggressiveStateTag>()) continue;
            hit.Add<AggressiveStateTag>();
            hit.Write<AggressiveCooldown>().SetLastTime(Time.Now);
        }
    }
}
