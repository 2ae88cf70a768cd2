namespace Brevane.Tarnwick.Characters;

/// <summary>Brings those back to life who are marked for it.</summary>
internal sealed class ResurrectSystem : EntitySystem
{
    private readonly Query _returning = Query.All<ResurrectTag, Health, LinkedEntity>();

    protected override void Update()
    {
        foreach (var unit in _returning)
        {
            ref var health = ref unit.Write<Health>();
            health.Value = health.Max;
            AtFrameEnd.Remove<ResurrectTag>(unit);
            foreach (Entity part in unit.Linked) AtFrameEnd.Remove<DeadTag>(part);
        }
    }
}
