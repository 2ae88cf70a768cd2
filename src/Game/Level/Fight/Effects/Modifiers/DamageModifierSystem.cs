using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.Effects.Modifiers;

/// <summary>Adds to the hero's damage what abilities give, each once, and takes it back on request. Off: no ability gives any yet.</summary>
internal sealed class DamageModifierSystem : EntitySystem
{
    private readonly Query _removing = Query.All<MainPlayerTag, DamageModifier, TotalDamageModifier>().Written<RemoveDamageModifier>().None<DisposeTag>();
    private readonly Query _gaining = Query.All<MainPlayerTag, TotalDamageModifier>().Written<DamageModifier>().None<DisposeTag>();
    private readonly Query _resetting = Query.All<MainPlayerTag, DamageModifier, TotalDamageModifier>().Added<ResetDamageModifierTag>().None<DisposeTag>();

    public DamageModifierSystem() => Enabled = false;

    protected override void Update()
    {
        foreach (var hero in _removing)
        {
            Remove(hero, hero.Read<RemoveDamageModifier>().Id);
            hero.Remove<RemoveDamageModifier>();
        }
        foreach (var hero in _gaining) Apply(hero.Buffer<DamageModifier>(), hero.Buffer<TotalDamageModifier>());
        foreach (var hero in _resetting)
        {
            while (!hero.Buffer<DamageModifier>().IsEmpty) Remove(hero, hero.Buffer<DamageModifier>()[0].Id);
            hero.Remove<ResetDamageModifierTag>();
        }
    }

    private static void Remove(Entity hero, string id)
    {
        hero.Buffer<DamageModifier>().RemoveAll(modifier => modifier.Id == id);
        hero.Buffer<TotalDamageModifier>().RemoveAll(modifier => modifier.Id == id);
    }

    private static void Apply(Buffer<DamageModifier> modifiers, Buffer<TotalDamageModifier> total)
    {
        for (var index = 0; index < modifiers.Count; index++)
        {
            if (modifiers[index] is not { IsApplied: false } modifier) continue;
            total.Add(new(modifier.Id, DamageType.Base, modifier.PercentageValue));
            modifiers[index] = modifier with { IsApplied = true };
        }
    }
}
