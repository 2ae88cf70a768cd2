/*
 * Registers the services with which the hub begins, resumes and puts away runs; SetOutService is
 * bound both as itself and as its interface, IStoryModeService.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Hub;

[InstalledIn(GameScenes.Hub)]
internal sealed class SetOutInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.BindInterfacesAndSelf<SetOutService>();
        services.Bind<IStartSegmentService, StartSegmentService>();
        services.Bind<IRestoreLevelPopupPresenter, RestoreLevelPopupPresenter>();
        services.Bind<LastRun>();
        services.Bind<FirstRunService>();
    }
}
