using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Combat;

/// <summary>Shows who is hit: units flash, and the hero's pain is felt on the whole screen.</summary>
internal sealed class ApplyDamageHandlersSystem(CameraEffectsControllerService camera) : EntitySystem
{
    private readonly Query _targets = Query.All<CanReceiveDamage, CharacterFlashController, Damage>().None<DeadTag, DisposeTag>();
    private readonly Query _hero = Query.All<MainPlayerTag, CanReceiveDamage, Health, Damage>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var target in _targets)
            if (IsHurt(target)) target.Object<CharacterFlashController>()?.OnDamage();
        foreach (var hero in _hero)
            if (IsHurt(hero)) camera.SendTrigger(new DamageCameraEffectTrigger(LossOf(hero)));
    }

    private static float LossOf(Entity hero)
    {
        var loss = 0f;
        foreach (var hit in hero.Buffer<Damage>()) loss += hit.Value;
        return loss / hero.Read<Health>().Max;
    }

    // Hits that were resisted wholly do not count, nor do those that heal.
    private static bool IsHurt(Entity target)
    {
        foreach (var hit in target.Buffer<Damage>())
            if (hit.Value > 0) return true;
        return false;
    }
}
