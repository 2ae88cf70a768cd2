namespace Brevane.Tarnwick.Disposal;

/// <summary>Props and traps go when their scene objects have gone.</summary>
internal sealed class EnvironmentObjectsDisposeSystem : EntitySystem
{
    private readonly Query _things = Query.All<SceneObject>().Any<PropsTag, TrapTag>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var thing in _things)
            if (thing.Object<SceneObject>() is null) thing.Add<DisposeTag>();
    }
}
