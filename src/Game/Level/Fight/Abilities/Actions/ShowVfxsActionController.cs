/*
 * Spawns or switches on the visuals of an effect and stops them when it is taken back. Do sends
 * each model to Show, which picks the place by VfxTarget; ShowInWorld handles those that stand at
 * a point. What was shown gathers in _shown, which Undo stops and empties.
 */
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Shows effects in the world, on an enemy, or those that a unit always has with it.</summary>
internal sealed class ShowVfxsActionController(ISpawnVfxService vfxs) : BaseEffectLogicActionController<ShowVfxsActionModel>
{
    /// <summary>What leaves the hero's weapon does so above the ground.</summary>
    private static readonly Vector2 WeaponHeight = new(0, .45f);

    private readonly List<IVfxController> _shown = [];
    private readonly HashSet<string> _shownOnEnemies = [];

    protected override void Do()
    {
        foreach (var vfx in LogicModel.VfxModels) Show(vfx);
    }

    protected override void Undo()
    {
        foreach (var vfx in _shown) vfx.Stop();   // what flies already, flies on
        // Emptied, so that a second Undo does not stop the same visuals again.
        _shown.Clear();
    }

    private void Show(VfxModel vfx)
    {
        switch (vfx.VfxTarget)
        {
            case VfxTarget.Self:
                _shown.AddRange(Target.EntityVfxManager.SwitchEmbeddedVfx(true, vfx.VfxUsingEvent));
                break;
            // Add is false for an id shown before; no other case takes Enemy, so the repeat is
            // passed over.
            case VfxTarget.Enemy when _shownOnEnemies.Add(vfx.VfxId):
                _shown.Add(vfxs.SpawnVfx(vfx.VfxId, Target.EntityVfxManager.RootVfxContainer).Get<IVfxController>());
                break;
            case VfxTarget.WorldPoint:
                _shown.Add(ShowInWorld(vfx).Get<IVfxController>());
                break;
            case VfxTarget.Projectile or VfxTarget.Allies:
                throw new NotImplementedException(
                    $"Отображение VFX на целях {vfx.VfxTarget} не реализовано. Let {vfx.VfxId} be shown on Self, on an Enemy or at a WorldPoint.");
        }
    }

    private SceneObject ShowInWorld(VfxModel vfx)
    {
        // Only a visual of the active skill starts at weapon height and hangs on the target's
        // scene object; with Center at (2, 1) it appears at (2, 1.45).
        var isOfWeapon = vfx.VfxUsingEvent == VfxUsingEvent.ActiveSkillUsed;
        var (height, weapon) = isOfWeapon ? (WeaponHeight, Target.Entity.Object<SceneObject>()) : (Vector2.Zero, null);   // it goes with whoever runs meanwhile
        var (shown, way) = (vfxs.SpawnVfx(vfx.VfxId, weapon, Target.Center + height), CastContext.AttackDirection);
        shown.Rotation = MathHelper.Vector2ToDegrees(way);
        return shown;
    }
}
