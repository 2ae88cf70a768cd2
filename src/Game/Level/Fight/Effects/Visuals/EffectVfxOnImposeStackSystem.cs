namespace Brevane.Tarnwick.Effects.Visuals;

/// <summary>Shows effects that are seen as soon as they are there.</summary>
internal sealed class EffectVfxOnImposeStackSystem(EffectScheduler scheduler) : EntitySystem
{
    private readonly Query _effects = Query.All<OnImposeVfxTag, VfxEffectAction, EffectTarget, EffectCaster>()
        .Added<EffectData>().None<DisposeTag, EffectDestroyTag, OnActionVfxTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
            foreach (var target in effect.Buffer<EffectTarget>()) scheduler.PresentEffect(target.Target, effect);
    }
}
