/*
 * Binds ICoroutineService for the whole game, so that it outlives single scenes.
 */
namespace Brevane.Tarnwick.Installers;

[InstalledIn(FeatureInstallers.Game)]
internal sealed class CoroutineInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<ICoroutineService, CoroutineService>();
}
