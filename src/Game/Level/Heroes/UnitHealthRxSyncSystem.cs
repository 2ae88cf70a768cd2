/*
 * Copies Health from each hero's entity into the reactive Health of its HeroController, passing
 * over heroes whose controller or mirror is missing.
 */
namespace Brevane.Tarnwick.Heroes;

/// <summary>Lets the interface and the save see the hero's health.</summary>
internal sealed class UnitHealthRxSyncSystem : EntitySystem
{
    private readonly Query _heroes = Query.All<HeroController>().Written<Health>();

    protected override void Update()
    {
        foreach (var hero in _heroes)
        {
            if (hero.Object<HeroController>()?.Health is not { } mirror) continue;
            var health = hero.Read<Health>();
            // Goes first, so that whoever reacts to Current finds the matching maximum.
            mirror.MaxHealth = health.Max;
            mirror.Current.Value = health.Value;
        }
    }
}
