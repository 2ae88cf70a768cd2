namespace Brevane.Tarnwick.Effects.Modifiers;

/// <summary>Raises the hero's greatest health by what abilities add, each once, heals him by as much, and takes it back on request. Off: no ability adds any yet.</summary>
internal sealed class HealthModifierSystem : EntitySystem
{
    private readonly Query _removing = Query.All<MainPlayerTag, Health, HealthModifier>().Written<RemoveHealthModifier>().None<DisposeTag>();
    private readonly Query _gaining = Query.All<MainPlayerTag, Health>().Written<HealthModifier>().None<DisposeTag>();
    private readonly Query _resetting = Query.All<MainPlayerTag, Health>().Added<ResetHealthModifierTag>().None<DisposeTag>();

    public HealthModifierSystem() => Enabled = false;

    protected override void Update()
    {
        foreach (var hero in _removing) Remove(hero, hero.Read<RemoveHealthModifier>().Id);
        foreach (var hero in _gaining) Apply(hero.Buffer<HealthModifier>(), ref hero.Write<Health>());
        foreach (var hero in _resetting)
        {
            hero.Write<Health>().PercentageModifier = 1;
            hero.Remove<ResetHealthModifierTag>();
        }
    }

    private static void Remove(Entity hero, string id)
    {
        var modifiers = hero.Buffer<HealthModifier>();
        var index = modifiers.FindIndex(modifier => modifier.IsApplied && modifier.Id == id);
        if (index >= 0 || modifiers.IsEmpty) hero.Remove<RemoveHealthModifier>();
        if (index < 0) return;
        ref var health = ref hero.Write<Health>();
        health.PercentageModifier -= modifiers[index].PercentageValue;
        health.AbsoluteModifier -= modifiers[index].AbsoluteValue;
        modifiers.RemoveAt(index);
    }

    private static void Apply(Buffer<HealthModifier> modifiers, ref Health health)
    {
        for (var index = 0; index < modifiers.Count; index++)
        {
            if (modifiers[index] is not { IsApplied: false } modifier) continue;
            health.PercentageModifier += modifier.PercentageValue;
            health.AbsoluteModifier += modifier.AbsoluteValue;
            health.Value += modifier.AbsoluteValue + modifier.PercentageValue * health.Max;
            modifiers[index] = modifier with { IsApplied = true };
        }
    }
}
