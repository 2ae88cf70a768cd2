namespace Brevane.Tarnwick.Effects.Visuals;

/// <summary>One kind of effect as it is seen on a unit, however often the unit has it.</summary>
internal sealed record EffectState(string EffectId)
{
    public List<SceneObject> VfxObjects { get; } = [];

    /// <summary>The effects that keep it to be seen.</summary>
    public List<Entity> EffectEntities { get; } = [];
}

/// <summary>All that is seen of effects on a unit. It is part of the unit, so it goes with it.</summary>
internal sealed class ShownEffects : List<EffectState>
{
    // Whoever burns once will burn again.
    private readonly List<EffectState> _past = [];

    public EffectState? Find(string effectId) => Find(this, effectId);

    public EffectState Begin(string effectId)
    {
        var state = Find(_past, effectId) ?? new EffectState(effectId);
        _past.Remove(state);
        Add(state);
        return state;
    }

    public void End(EffectState state)
    {
        state.VfxObjects.Clear();
        Remove(state);
        _past.Add(state);
    }

    private static EffectState? Find(List<EffectState> states, string effectId)
    {
        foreach (var state in states)
            if (state.EffectId == effectId) return state;
        return null;
    }
}
