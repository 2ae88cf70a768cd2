/*
 * Binds Pages and finds the popup presenters by scanning the assembly, so a new one needs no line
 * here.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Ui;

[InstalledIn(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
internal sealed class PagesInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<Pages>();
        services.BindAll<IPopupPresenter>(typeof(Pages).Assembly, allInterfaces: true);
    }
}
