namespace Brevane.Tarnwick.Abilities;

/// <summary>Knows which effects a unit has.</summary>
public interface IEntityEffectManager
{
    IEnumerable<IEffectController> CurrentEffects { get; }

    int ActiveEffectsCount { get; }

    /// <summary>Makes an effect on this unit, which does nothing until it is applied.</summary>
    IEffectController CreateEffect(EffectModel model, CastContext castContext);

    void ApplyEffect(IEffectController effect);

    /// <summary>Forgets the oldest effect of a kind. It does not end it.</summary>
    void RemoveEffect(string effectId);

    bool CheckActiveEffect(string effectId);
}

public sealed class EntityEffectManager(ICastEntity owner, IEffectFactory effects) : IEntityEffectManager
{
    private readonly Dictionary<string, Queue<IEffectController>> _stacks = [];

    public IEnumerable<IEffectController> CurrentEffects => _stacks.Values.SelectMany(stack => stack);

    public int ActiveEffectsCount => _stacks.Values.Sum(stack => stack.Count);

    public IEffectController CreateEffect(EffectModel model, CastContext castContext)
    {
        var effect = effects.Create(model, castContext, owner);
        effect.Completed += completed => RemoveEffect(completed.EffectModel.Id);
        return effect;
    }

    public void ApplyEffect(IEffectController effect)
    {
        if (!_stacks.TryGetValue(effect.EffectModel.Id, out var stack)) _stacks[effect.EffectModel.Id] = stack = [];
        if (stack.Count == effect.EffectModel.MaxStack) stack.Dequeue();   // it goes on, but is not counted any more
        stack.Enqueue(effect);
        effect.Apply();
    }

    public void RemoveEffect(string effectId)
    {
        if (_stacks.TryGetValue(effectId, out var stack)) stack.TryDequeue(out _);
    }

    public bool CheckActiveEffect(string effectId) => _stacks.TryGetValue(effectId, out var stack) && stack.Count > 0;
}

public interface IEntityEffectManagerFactory
{
    IEntityEffectManager Create(ICastEntity owner);
}

public sealed class EntityEffectManagerFactory(IEffectFactory effects) : IEntityEffectManagerFactory
{
    public IEntityEffectManager Create(ICastEntity owner) => new EntityEffectManager(owner, effects);
}
