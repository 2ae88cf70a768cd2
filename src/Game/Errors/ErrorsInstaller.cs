using Brevane.Engine.Composition;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Installers;
using Brevane.Tarnwick.Scenes;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Errors;

[InstalledIn(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
internal sealed class ErrorsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ErrorMessages>();
        services.Bind<IExceptionHandler, ExceptionHandler>();
    }
}
