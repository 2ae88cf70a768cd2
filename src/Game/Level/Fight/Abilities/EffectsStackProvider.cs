using System.Runtime.InteropServices;

namespace Brevane.Tarnwick.Abilities;

/// <summary>A unit has more or fewer effects of a kind than before.</summary>
internal sealed record ChangeEntityEffectStackSignal(int EntityId, string EffectId, int Value);

/// <summary>Counts the effects of each kind on each unit.</summary>
internal sealed class EffectsStackProvider(SignalBus signals)
{
    private readonly Dictionary<(int EntityId, string EffectId), int> _counts = [];

    public int GetEffectStackCount(int entityId, string effectId) => _counts.GetValueOrDefault((entityId, effectId));

    /// <summary>Gives the new count.</summary>
    public int ChangeEffectStackCount(int entityId, string effectId, int delta)
    {
        var key = (entityId, effectId);
        var count = CollectionsMarshal.GetValueRefOrAddDefault(_counts, key, out _) += delta;
        if (count < 1) _counts.Remove(key);
        signals.Fire(new ChangeEntityEffectStackSignal(entityId, effectId, count));
        return count;
    }
}
