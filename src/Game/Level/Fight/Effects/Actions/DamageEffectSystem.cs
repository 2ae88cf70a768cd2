/*
 * Copies the damage of acting effects to their targets through HandToTargets, which ends the
 * action once damage was carried.
 */
namespace Brevane.Tarnwick.Effects.Actions;

internal sealed class DamageEffectSystem : EntitySystem
{
    private readonly Query _effects = Query.All<DamageEffectTag, EffectActionTag, Damage, EffectTarget>().None<DisposeTag, EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var effect in _effects) effect.HandToTargets<Damage>();
    }
}
