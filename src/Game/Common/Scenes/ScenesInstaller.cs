/*
 * Binds the services that switch scenes and tell which one is running, for all three scenes, and
 * the way to the hub for the two that are played in.
 */
using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Scenes;

[InstalledIn(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
internal sealed class ScenesInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<Tweens>();   // of this scene, so they end with it
        services.Bind<ISceneService, SceneService>();
        services.Bind<WayOut>();
        services.Bind<ISceneLoadBindingService, SceneLoadBindingService>();
        services.BindInterfaces<SceneStateProvider>();
    }
}

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class MoveToHubInstaller : IInstaller
{
    /// <summary>
    /// Eager, because the system subscribes in its constructor and works only through that
    /// subscription.
    /// </summary>
    public void Install(Container services, SignalBus signals) => services.Bind<MoveToHubSystem>(eager: true);
}
