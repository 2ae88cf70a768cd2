namespace Brevane.Tarnwick.Disposal;

/// <summary>Lets the scene objects go with their entities. An object that has an end to show goes when it has shown it.</summary>
internal sealed class SceneObjectsDisposeSystem : EntitySystem
{
    private readonly Query _leaving = Query.All<DisposeTag, SceneObject>();

    protected override void Update()
    {
        foreach (var leaving in _leaving)
            if (leaving.Object<SceneObject>() is { } sceneObject) Dispose(sceneObject);
    }

    private static void Dispose(SceneObject sceneObject)
    {
        if (sceneObject.Find<NotDestroyComponent>() is not null) return;
        if (sceneObject.Find<IDestroyPresenter>() is { } presenter) presenter.ScheduleDestroy();
        else sceneObject.Destroy();
    }
}
