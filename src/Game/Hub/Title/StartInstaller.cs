/*
 * Registers TitleMusic with the container when the start scene is installed.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Start;

[InstalledIn(GameScenes.Start)]
internal sealed class StartInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<TitleMusic>();
}
