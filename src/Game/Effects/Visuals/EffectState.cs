using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;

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
    public EffectState? Find(string effectId)
    {
        foreach (var state in this)
            if (state.EffectId == effectId) return state;
        return null;
    }
}
