namespace Brevane.Tarnwick.Combat;

/// <summary>Takes the hits of this frame off the health of those that were hit.</summary>
internal sealed class ApplyDamageSystem : EntitySystem
{
    private readonly Query _targets =
        Query.All<CanReceiveDamage, Health, Damage>().None<DeadTag, DisposeTag, TutorialReceiveDamage, InActiveTag>();

    protected override void Update()
    {
        foreach (var target in _targets)
        {
            var hits = target.Buffer<Damage>();
            if (hits.IsEmpty) continue;
            ref var health = ref target.Write<Health>();
            foreach (var hit in hits) health.Value -= hit.Value;
            hits.Clear();
        }
    }
}
