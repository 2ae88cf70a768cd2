using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Combat;

/// <summary>Shows who is hit: units flash, and the hero's pain is felt on the whole screen.</summary>
internal sealed class ApplyDamageHandlersSystem(CameraEffectsControllerService camera) : EntitySystem
{
    private readonly Query _targets = Query.All<CanReceiveDamage, CharacterFlashController, Damage>().None<DeadTag, DisposeTag>();
    private readonly Query _hero = Query.All<MainPlayerTag, CanReceiveDamage, Damage>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var target in _targets)
            if (IsHurt(target)) target.Object<CharacterFlashController>()?.OnDamage();
        foreach (var hero in _hero)
            if (IsHurt(hero)) camera.SendTrigger(CameraEffectTriggers.Damage);
    }

    // Hits that were resisted wholly do not count.
    private static bool IsHurt(Entity target)
    {
        foreach (var hit in target.Buffer<Damage>())
            if (hit.Value != 0) return true;
        return false;
    }
}
