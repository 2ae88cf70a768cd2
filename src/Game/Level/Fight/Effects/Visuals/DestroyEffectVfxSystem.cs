namespace Brevane.Tarnwick.Effects.Visuals;

/// <summary>Ends what is seen of effects that end or that ask for it.</summary>
internal sealed class DestroyEffectVfxSystem(EffectScheduler scheduler) : EntitySystem
{
    private readonly Query _effects = Query.All<EffectTag, EffectTarget, EffectCaster, EffectVfxTarget, EffectData>()
        .Any<EffectDestroyTag, DestroyEffectVfx>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
        {
            if (effect.Read<EffectVfxTarget>().IsCaster) scheduler.CheckForDestroyVfx(effect.Read<EffectCaster>().Caster, effect);
            else foreach (var target in effect.Buffer<EffectTarget>()) scheduler.CheckForDestroyVfx(target.Target, effect);
            effect.Remove<DestroyEffectVfx>();
        }
    }
}
