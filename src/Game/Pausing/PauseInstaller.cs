using Brevane.Engine.Composition;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Installers;

namespace Brevane.Tarnwick.Pausing;

[InstalledIn("HubScene", "LevelScene")]
internal sealed class PauseInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<IPauseService, PauseService>(eager: true);
}
