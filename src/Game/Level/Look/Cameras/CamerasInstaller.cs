using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Cameras;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class CamerasInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind(scene => scene.Resolve<Scene>().Get<WorldCamera>(MainCamera.Name));
        services.Bind<IMainCameraService, MainCameraService>();
    }
}

[InstalledIn(GameScenes.Level)]
internal sealed class CameraEffectsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) =>
        services.Bind(scene => scene.Resolve<Scene>().Get<CameraEffectsControllerService>());
}
