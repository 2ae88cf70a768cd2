using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Deaths;

/// <summary>Sends dead enemies off. One that falls first goes when it lies. Whoever goes, for whatever reason, tells its components.</summary>
internal sealed class EnemyDisposeOnDeathSystem(IExceptionHandler faults) : EntitySystem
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
            foreach (var handler in enemy.Object<SceneObject>()?.FindAllBelow<IDieHandler>() ?? []) Tell(handler);
    }

    /// <summary>Whatever fails, the others hear of it too: the doors wait until the enemy has left its room.</summary>
    private void Tell(IDieHandler handler)
    {
        try
        {
            handler.OnDie();
        }
        catch (Exception fault)
        {
            faults.Handle(fault, suppress: true);
        }
    }
}
