namespace Brevane.Tarnwick.Combat;

/// <summary>Keeps a hero whose health has become low from losing more of it. Off, until a lesson needs it: whoever switches it on ends it, too.</summary>
internal sealed class TutorialDamageSystem : EntitySystem
{
    private const float IgnoreDamageHealthPercentageValue = .2f;

    private readonly Query _heroes = Query.All<MainPlayerTag>().Written<Health>().None<TutorialReceiveDamage>();
    private readonly Query _guarded = Query.All<CanReceiveDamage, TutorialReceiveDamage, Health, Damage>().None<DeadTag, DisposeTag>();

    public TutorialDamageSystem() => Enabled = false;

    protected override void Update()
    {
        foreach (var hero in _heroes)
            if (hero.Read<Health>() is var health && health.Value / health.Max < IgnoreDamageHealthPercentageValue) hero.Add<TutorialReceiveDamage>();
        foreach (var guarded in _guarded) guarded.Buffer<Damage>().Clear();
    }
}
