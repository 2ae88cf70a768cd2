using Brevane.Tarnwick.Attacks;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Lets it be seen how far the blow of an enemy sweeps.</summary>
internal sealed class EnemyVfxPresenter : SceneComponent
{
    private const string Sweep = "enemy.sweep";

    /// <summary>How far the sweep reaches in the art.</summary>
    private const float DrawnReach = 2.3f;

    [Inject] private readonly ISpawnVfxService _vfx = null!;

    public void OnAoeAreaAttackHit(Vector2 attackDirection, float reach) =>
        _vfx.ShowBurst(Sweep, SceneObject.Position + ShotFigure.Height, MathHelper.Vector2ToDegrees(attackDirection), reach / DrawnReach);
}
