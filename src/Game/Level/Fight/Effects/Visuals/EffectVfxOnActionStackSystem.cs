namespace Brevane.Tarnwick.Effects.Visuals;

/// <summary>Shows effects that are seen when they act.</summary>
internal sealed class EffectVfxOnActionStackSystem(EffectScheduler scheduler) : EntitySystem
{
    private readonly Query _effects = Query.All<OnActionVfxTag, VfxEffectAction, EffectCaster, EffectTarget, EffectVfxTarget, EffectData>()
        .Added<EffectActionTag>().None<DisposeTag, EffectDestroyTag, OnImposeVfxTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
        {
            if (effect.Read<EffectVfxTarget>().IsCaster) scheduler.PresentEffect(effect.Read<EffectCaster>().Caster, effect);
            else foreach (var target in effect.Buffer<EffectTarget>()) scheduler.PresentEffect(target.Target, effect);
        }
    }
}
