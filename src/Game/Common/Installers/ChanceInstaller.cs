/*
 * Binds IRandomProvider for the whole game, not for one scene.
 */
namespace Brevane.Tarnwick.Installers;

[InstalledIn(FeatureInstallers.Game)]
internal sealed class ChanceInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<IRandomProvider, RandomProvider>();
}
