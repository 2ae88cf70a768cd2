using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Adverts;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class AdvertsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<IAdsService, AdsService>();
}
