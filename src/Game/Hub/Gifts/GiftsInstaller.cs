/*
 * Binds the daily rewards, the ad bonus, the ad marathon and the draw of its rewards, so that the
 * hub scene can inject them.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Gifts;

[InstalledIn(GameScenes.Hub)]
internal sealed class GiftsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.BindInterfaces<DailyRewardProvider>();
        services.Bind<IDailyAdBonusService, DailyAdBonusService>();
        services.Bind<MarathonRewards>();
        services.Bind<IAdMarathonService, AdMarathonService>();
    }
}
