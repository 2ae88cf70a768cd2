namespace Brevane.Tarnwick.Scenes;

internal interface ISceneLoadBindingService
{
    /// <summary>Hands over to the container of the next scene what outlives this one.</summary>
    void BindCrossScenesInstances(Container container);
}

internal sealed class SceneLoadBindingService(IReadOnlyList<ICrossScenesInstance> crossScenesInstances) : ISceneLoadBindingService
{
    public void BindCrossScenesInstances(Container container)
    {
        foreach (var instance in crossScenesInstances) container.BindInterfacesOf(instance);
    }
}
