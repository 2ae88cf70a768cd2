/*
 * Marks effects with EffectDestroyTag once their tick or death count reports its end.
 * DestroyEffectSystem then disposes of them.
 */
namespace Brevane.Tarnwick.Effects.Durations;

/// <summary>Ends effects that have no ticks or deaths left.</summary>
internal sealed class DurationEffectSystem : EntitySystem
{
    private readonly Query _ticking = Query.All<EffectTickDuration>().None<DisposeTag, EffectDestroyTag>();
    /// <summary>
    /// An effect with a decrease still pending is left alone until that has been taken off its
    /// count.
    /// </summary>
    private readonly Query _mortal =
        Query.All<EffectTag, EffectCasterDieDuration>().None<DisposeTag, EffectDestroyTag, DecreaseDuration>();

    protected override void Update()
    {
        foreach (var effect in _ticking)
            if (effect.Read<EffectTickDuration>().IsEnded) effect.Add<EffectDestroyTag>();
        foreach (var effect in _mortal)
            if (effect.Read<EffectCasterDieDuration>().IsEnded) effect.Add<EffectDestroyTag>();
    }
}
