using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Disposal;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Lets a dead enemy fall and fade away, while its soul rises. A boss has fallen already.</summary>
internal sealed class EnemyDieVfxPresenter : SceneComponent, IDieHandler, IDestroyPresenter
{
    /// <summary>The factor that sets the pace of a fall.</summary>
    public const string FallPace = "FallSpeedMult";

    private const float FadeOutTime = .25f, FallTime = .2f, Quick = 2;

    [Inject] private readonly ISpawnVfxService _vfx = null!;

    private float _untilFade;

    public void OnDie()
    {
        var enemy = SceneObject.Get<Enemy>();
        var animator = SceneObject.Get<UnitFigure>().Animator;
        if (enemy.IsBoss)
        {
            FadeOut();
            return;
        }
        animator.SetTrigger("IsDeath");
        _vfx.ShowBurst("Vfx/Effects/SoulDeath", enemy.Position);
        animator[FallPace] = Quick;
        _untilFade = FallTime;
    }

    public void ScheduleDestroy() => SceneObject.DestroyAfter(2 * FadeOutTime);

    protected override void Animate()
    {
        if (_untilFade > 0 && (_untilFade -= Time.Delta) <= 0) FadeOut();
    }

    private void FadeOut() => FadeService.FadeOutSceneObject(SceneObject, FadeOutTime, SceneObject.FindAllBelow<Renderer>());
}
