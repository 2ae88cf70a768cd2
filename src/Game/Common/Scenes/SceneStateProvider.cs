/*
 * Remembers whether the scene last reported ready was the hub; until the first report IsHub is
 * false, even in the hub.
 */
namespace Brevane.Tarnwick.Scenes;

internal interface ISceneStateProvider
{
    bool IsHub { get; }
}

/// <summary>Told once a scene is ready to play.</summary>
internal interface ISceneLoadedHandler
{
    void SceneLoadedHandler(bool isHub);
}

internal sealed class SceneStateProvider : ISceneStateProvider, ISceneLoadedHandler
{
    public bool IsHub { get; private set; }

    public void SceneLoadedHandler(bool isHub) => IsHub = isHub;
}
