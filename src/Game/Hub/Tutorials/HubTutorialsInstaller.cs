/*
 * Binds TutorialAreas and TutorialPresenter as themselves, because TutorialPopup injects those
 * classes, and the update check by its interfaces alone.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tutorials;

[InstalledIn(GameScenes.Hub)]
internal sealed class HubTutorialsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<TutorialAreas>();
        services.BindInterfacesAndSelf<TutorialPresenter>();
        services.BindInterfaces<TutorialUpdateCheckSystem>();
    }
}
