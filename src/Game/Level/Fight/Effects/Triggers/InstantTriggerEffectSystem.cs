namespace Brevane.Tarnwick.Effects.Triggers;

/// <summary>Triggers new effects once.</summary>
internal sealed class InstantTriggerEffectSystem(Random random) : EntitySystem
{
    private readonly Query _triggers =
        Query.All<EffectInstantTriggerTag, EffectTriggerTag, InstantTriggerEffect, EffectTriggerCaster>().None<DisposeTag, EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var trigger in _triggers)
        {
            var effect = trigger.Read<InstantTriggerEffect>().TriggeredEffectEntity;
            if (effect.Has<EffectInstantTriggerTag>()) AtFrameEnd.Trigger(effect, random);
            AtFrameEnd.Add<DisposeTag>(trigger);
        }
    }
}
