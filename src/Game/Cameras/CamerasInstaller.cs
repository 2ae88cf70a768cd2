using Brevane.Engine.Composition;
using Brevane.Engine.Scenes;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.FirstRoom;
using Brevane.Tarnwick.Installers;

namespace Brevane.Tarnwick.Cameras;

[InstalledIn("HubScene", "LevelScene", FirstRoomScene.Name)]
internal sealed class CamerasInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind(scene => scene.Resolve<Scene>().Get<WorldCamera>(MainCamera.Name));
        services.Bind<IMainCameraService, MainCameraService>();
    }
}
