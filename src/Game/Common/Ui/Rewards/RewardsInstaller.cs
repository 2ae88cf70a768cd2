using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class RewardsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<RewardChimes>();
        services.Bind<IRewardPopupPresenter, RewardPopupPresenter>();
        services.Bind<IPopupRender, RewardPopupRender>();
    }
}
