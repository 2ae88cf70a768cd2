using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Wallet;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class WalletInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<IPlayerPaymentService, PlayerPaymentService>();
}
