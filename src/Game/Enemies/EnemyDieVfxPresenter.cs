using Brevane.Engine.Composition;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Disposal;
using Brevane.Tarnwick.Vfx;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Lets a dead enemy fade away, while its soul rises. A boss falls before it goes, if it has not fallen yet.</summary>
internal sealed class EnemyDieVfxPresenter : SceneComponent, IDieHandler, IDestroyPresenter
{
    private const float FadeOutTime = .25f;

    /// <summary>So much before a fall is over, or the figure would stand up again.</summary>
    private const float Haste = .05f;

    [Inject] private readonly ISpawnVfxService _vfx = null!;

    private float _secondsToGo = 2 * FadeOutTime;

    public void OnDie()
    {
        var enemy = SceneObject.Get<Enemy>();
        var animator = SceneObject.Get<UnitFigure>().Animator;
        var isBoss = enemy.EnemyVisualModel.EnemyType == EnemyType.Boss;
        if (isBoss && animator.State != "Death")
        {
            animator.SetTrigger("IsDeath");
            _secondsToGo = animator.Rig.Clips["death"].Length - Haste;
            return;
        }
        if (!isBoss) _vfx.ShowBurst("Vfx/Effects/SoulDeath", enemy.Position);
        FadeService.FadeOutSceneObject(SceneObject, FadeOutTime, SceneObject.FindAllBelow<Renderer>());
    }

    public void ScheduleDestroy() => SceneObject.DestroyAfter(_secondsToGo);
}
