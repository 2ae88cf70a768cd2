namespace Brevane.Tarnwick.Effects.Triggers;

/// <summary>Triggers the effects that wait for the death of their caster.</summary>
internal sealed class DeathTriggerEffectSystem(Random random) : EntitySystem
{
    private readonly Query _dead = Query.All<InstanceId>().Added<DeadTag>().None<DisposeTag>();
    private readonly Query _effects = Query.All<EffectTag, EffectDeathTriggerTag, EffectCaster, EffectActionChance>()
        .None<DisposeTag, EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var dead in _dead)
            foreach (var effect in _effects)
                if (effect.Read<EffectCaster>().InstanceId == dead.Read<InstanceId>()) effect.Trigger(random);
    }
}
