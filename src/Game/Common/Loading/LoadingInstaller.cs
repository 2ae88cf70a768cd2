/*
 * Binds the load screen interface to the LoadScreen component found in the scene, for the scenes
 * named below.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Loading;

[InstalledIn(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
internal sealed class LoadingInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) =>
        services.Bind<ILoadScreen>(scene => scene.Resolve<Scene>().Get<LoadScreen>());
}
