/*
 * Puts a DecreaseDuration of 1 on the effects whose caster has just gained DeadTag, matched by
 * instance id. DecreaseEffectDurationSystem takes it off the count, and DurationEffectSystem ends
 * what has run out.
 */
namespace Brevane.Tarnwick.Effects.Durations;

/// <summary>Counts the deaths of those whose effects last until then.</summary>
internal sealed class CasterDieDurationEffectSystem : EntitySystem
{
    private readonly Query _dead = Query.All<InstanceId>().Added<DeadTag>().None<DisposeTag>();
    private readonly Query _effects = Query.All<EffectTag, EffectCasterDieDuration, EffectCaster>();

    protected override void Update()
    {
        foreach (var dead in _dead)
            foreach (var effect in _effects)
                if (effect.Read<EffectCaster>().InstanceId == dead.Read<InstanceId>()) effect.Set(new DecreaseDuration(1));
    }
}
