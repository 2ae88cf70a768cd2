using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Shots;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Lets it be seen how far the blow of an enemy sweeps.</summary>
internal sealed class EnemyVfxPresenter : SceneComponent
{
    private const string Sweep = "enemy.sweep";

    /// <summary>How far the sweep reaches in the art.</summary>
    private const float DrawnReach = 2.3f;

    /// <summary>Of a spark where a shot leaves, beside the one where it strikes.</summary>
    private const float Flash = .6f;

    [Inject] private readonly ISpawnVfxService _vfx = null!;

    /// <summary>Lets it be seen that a shot leaves.</summary>
    public void OnAttackHit(Vector2 muzzle)
    {
        var look = SceneObject.Get<Enemy>().EnemyVisualModel;
        if (look.AttackMode is AttackMode.None or AttackMode.Radial || !AmmoKind.All.TryGetValue(look.AmmoPrefab, out var shot)) return;
        if (shot is { Glow: not null, Blow: null }) _vfx.ShowBurst(shot.Impact, muzzle + ShotFigure.Height, isAboveAll: true, scale: Flash);
    }

    public void OnAoeAreaAttackHit(Vector2 attackDirection, float reach) =>
        _vfx.ShowBurst(Sweep, SceneObject.Position + ShotFigure.Height, MathHelper.Vector2ToDegrees(attackDirection), reach / DrawnReach);
}
