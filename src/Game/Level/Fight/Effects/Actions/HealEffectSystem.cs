/*
 * Copies the HealPercentage entries of acting effects to their targets and ends the action.
 * HealSystem turns the entries into health.
 */
namespace Brevane.Tarnwick.Effects.Actions;

internal sealed class HealEffectSystem : EntitySystem
{
    private readonly Query _effects = Query.All<EffectActionTag, HealPercentage, EffectTarget>()
        .Any<HealEffectTag, HealAlliesEffectTag>().None<DisposeTag, EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var effect in _effects) effect.HandToTargets<HealPercentage>();
    }
}
