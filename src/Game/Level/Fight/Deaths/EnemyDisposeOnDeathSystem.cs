using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Deaths;

/// <summary>Sends dead enemies off. One that falls first goes when it lies. Whoever goes, for whatever reason, tells its components.</summary>
internal sealed class EnemyDisposeOnDeathSystem : EntitySystem
{
    private readonly Query _dead = Query.All<DeadTag, EnemyTag, Health>().None<DisposeTag, AnimatedDeathTag>();
    private readonly Query _leaving = Query.All<EnemyTag, SceneObject>().Added<DisposeTag>();

    protected override void Update()
    {
        foreach (var enemy in _dead)
        {
            AtFrameEnd.Remove<DeadTag>(enemy);
            AtFrameEnd.Add<DisposeTag>(enemy);
        }
        foreach (var enemy in _leaving)
            foreach (var handler in enemy.Object<SceneObject>()?.FindAllBelow<IDieHandler>() ?? []) handler.OnDie();
    }
}
