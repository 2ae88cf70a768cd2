/*
 * Binds the services for the heroes' progress, characteristics and ratings in the hub and in
 * levels.
 */
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.HeroGrowth;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class HeroProgressInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IAllHeroesCharacteristicsProvider, AllHeroesCharacteristicsProvider>();
        services.BindInterfaces<HeroProgressesBank>();
        services.BindInterfaces<UserHeroesProvider>();
        // Its OnSaveLoaded goes through the heroes that the bank's own OnSaveLoaded adds, so the
        // bank must hear of the save first.
        services.BindInterfacesAndSelf<HeroProgressInitializationService>();
        services.Bind<IRatingCharacteristicsCalculationService, RatingCharacteristicsCalculationService>();
    }
}
