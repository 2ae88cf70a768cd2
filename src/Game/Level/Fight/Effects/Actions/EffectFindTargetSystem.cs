/*
 * Seeks a hurt ally for each healing effect on every update and makes it the only target, to which
 * HealEffectSystem then hands the heal.
 */
namespace Brevane.Tarnwick.Effects.Actions;

/// <summary>Turns healers to the first of their allies who is hurt.</summary>
internal sealed class EffectFindTargetSystem : EntitySystem
{
    private readonly Query _effects = Query.All<HealAlliesEffectTag, EffectTarget>().None<DisposeTag, EffectDestroyTag>();
    private readonly Query _allies = Query.All<PlayerTargetTag, Health, Position>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
        {
            // When nobody is hurt the effect keeps the targets it had.
            if (FindHurt() is not { IsNull: false } hurt) continue;
            var targets = effect.Buffer<EffectTarget>();
            targets.Clear();
            targets.Add(new(hurt));
        }
    }

    /// <summary>
    /// Takes the first in query order whose health differs from Max, not the one who has lost most.
    /// </summary>
    private Entity FindHurt()
    {
        foreach (var ally in _allies)
            if (ally.Read<Health>() is var health && health.Value != health.Max) return ally;
        return default;
    }
}
