/*
 * Passes the frame's time to each timed effect and marks those that report their end, though only
 * when the frame closes.
 */
namespace Brevane.Tarnwick.Effects.Durations;

[SuspendableSystem]
internal sealed class TimeDurationEffectSystem : EntitySystem
{
    private readonly Query _effects = Query.All<EffectTimeDuration>().None<DisposeTag, EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
            if (effect.Write<EffectTimeDuration>().IsEnded(Time.Delta)) AtFrameEnd.Add<EffectDestroyTag>(effect);
    }
}
