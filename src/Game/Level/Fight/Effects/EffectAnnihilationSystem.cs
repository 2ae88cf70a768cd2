/*
 * Checks each newly added effect against what its targets already bear. If the scheduler finds the
 * opposite on a target, the new effect and the first entity of the old one are both marked for
 * destruction. Effects other than burning and frostbite have no opposite and are left alone.
 */
using Brevane.Tarnwick.Data.Models.Skills;
using Brevane.Tarnwick.Effects.Visuals;

namespace Brevane.Tarnwick.Effects;

/// <summary>Fire and frost end each other.</summary>
internal sealed class EffectAnnihilationSystem(EffectScheduler scheduler) : EntitySystem
{
    private const string Frostbite = "effect.frostbite";

    private readonly Query _effects = Query.All<EffectTarget>().Added<EffectData>().None<EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
            if (OppositeOf(effect.Read<EffectData>().Id) is { } opposite)
                foreach (var target in effect.Buffer<EffectTarget>()) Meet(effect, target.Target, opposite);
    }

    private static string? OppositeOf(string effectId) => effectId switch
    {
        Frostbite => AbilityConstants.BurningEffect,
        AbilityConstants.BurningEffect => Frostbite,
        _ => null,
    };

    private void Meet(Entity effect, Entity target, string opposite)
    {
        if (scheduler.Find(target, opposite) is not { } shown) return;
        effect.Add<EffectDestroyTag>();
        // The scheduler may show an effect whose entity is gone. The new effect ends even then.
        if (shown.EffectEntities.Count > 0 && shown.EffectEntities[0].Exists) shown.EffectEntities[0].Add<EffectDestroyTag>();
    }
}
