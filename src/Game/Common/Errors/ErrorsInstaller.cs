/*
 * Binds the handler that services report exceptions to, and the messages it shows, in the start,
 * hub and level scenes.
 */
using Brevane.Tarnwick.Scenes;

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
