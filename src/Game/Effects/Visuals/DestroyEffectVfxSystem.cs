using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Effects.Visuals;

/// <summary>Ends what is seen of effects that end or that ask for it. What is seen of a death stays.</summary>
internal sealed class DestroyEffectVfxSystem(EffectScheduler scheduler) : EntitySystem
{
    private readonly Query _effects = Query.All<EffectTag, EffectTarget, EffectCaster, EffectVfxTarget, EffectData>()
        .Any<EffectDestroyTag, DestroyEffectVfx>().None<DisposeTag, EffectDeathTriggerTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
        {
            if (effect.Read<EffectVfxTarget>().IsCaster && effect.Read<EffectCaster>().Caster is { Exists: true } caster)
                scheduler.CheckForDestroyVfx(caster, effect);
            else foreach (var target in effect.Buffer<EffectTarget>()) scheduler.CheckForDestroyVfx(target.Target, effect);
            effect.Remove<DestroyEffectVfx>();
        }
    }
}
