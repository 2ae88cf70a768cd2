namespace Brevane.Tarnwick.Effects.Triggers;

[SuspendableSystem]
internal sealed class OverTimeEffectTriggerSystem(Random random) : EntitySystem
{
    private readonly Query _effects =
        Query.All<EffectTag, EffectOverTimeTriggerTag, EffectCooldown, EffectActionChance>().None<DisposeTag, EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
        {
            if (!effect.Read<EffectCooldown>().IsEnded(Time.Now)) continue;
            effect.Write<EffectCooldown>().LastAttackTimeStamp = Time.Now;
            AtFrameEnd.Trigger(effect, random);
        }
    }
}
