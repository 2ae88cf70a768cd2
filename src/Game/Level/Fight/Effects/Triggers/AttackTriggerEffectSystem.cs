namespace Brevane.Tarnwick.Effects.Triggers;

/// <summary>Triggers the effects that wait for an attack of their caster.</summary>
internal sealed class AttackTriggerEffectSystem(Random random) : EntitySystem
{
    private readonly Query _attacks = Query.All<EffectAttackTriggerTag, EffectTriggerTag, EffectTriggerCaster>().None<DisposeTag>();
    private readonly Query _effects = Query.All<EffectAttackTriggerTag, EffectCaster, EffectActionChance>()
        .None<DisposeTag, EffectDestroyTag, EffectActionTag>();

    protected override void Update()
    {
        foreach (var attack in _attacks)
        {
            foreach (var effect in _effects)
                if (IsCastBy(effect, attack.Read<EffectTriggerCaster>().InstanceId)) effect.Trigger(random);
            attack.Add<DisposeTag>();
        }
    }

    private static bool IsCastBy(Entity effect, int attacker) =>
        effect.Read<EffectCaster>().Caster is var caster && caster.Has<InstanceId>() && caster.Read<InstanceId>() == attacker;
}
