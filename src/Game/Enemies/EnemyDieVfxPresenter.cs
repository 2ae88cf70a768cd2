using Brevane.Engine.Composition;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Disposal;
using Brevane.Tarnwick.Vfx;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Lets a dead enemy fade away, while its soul rises. A boss has fallen already.</summary>
internal sealed class EnemyDieVfxPresenter : SceneComponent, IDieHandler, IDestroyPresenter
{
    private const float FadeOutTime = .25f;

    [Inject] private readonly ISpawnVfxService _vfx = null!;

    public void OnDie()
    {
        var enemy = SceneObject.Get<Enemy>();
        if (enemy.EnemyVisualModel.EnemyType != EnemyType.Boss) _vfx.ShowBurst("Vfx/Effects/SoulDeath", enemy.Position);
        FadeService.FadeOutSceneObject(SceneObject, FadeOutTime, SceneObject.FindAllBelow<Renderer>());
    }

    public void ScheduleDestroy() => SceneObject.DestroyAfter(2 * FadeOutTime);
}
