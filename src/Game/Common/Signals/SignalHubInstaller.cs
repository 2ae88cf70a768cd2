/*
 * Declares the signals of the hub scene: save results, upgrades, rewards and the shop chest. Those
 * for save results and taken currency are declared by the level's installer as well, so a change
 * to them concerns both.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Signals;

[InstalledIn(GameScenes.Hub)]
internal sealed class SignalHubInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        signals.DeclareInOrder<SaveLoadedSignal>();
        signals.DeclareInOrder<SaveFailedSignal>();
        signals.DeclareInOrder<HeroLvlUpSignal>();
        signals.DeclareInOrder<EnhanceItemSignal>();
        signals.DeclareInOrder<OpenShopChestSignal>();
        signals.DeclareInOrder<TakeCurrencySignal>();
        signals.DeclareInOrder<TakeDailyRewardSignal>();
        signals.DeclareInOrder<CompleteDailyQuestSignal>();
    }
}
