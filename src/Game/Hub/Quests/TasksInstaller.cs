using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Quests;

[InstalledIn(GameScenes.Hub)]
internal sealed class TasksInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IActDataProvider, ActDataProvider>();
        services.Bind<IProgressQuestsService, ProgressQuestsService>();
        services.Bind<IProgressQuestsRewardService, ProgressQuestsRewardService>();
        services.Bind<IDailyQuestCompleteService, DailyQuestCompleteService>();
        services.Bind<IDailyQuestsGoButtonService, DailyQuestsGoButtonService>();
        services.Bind<MissionsEnterHubRefreshSystem>(eager: true);
        services.Bind<PlayerLvlUpGoalSystem>(eager: true);
        services.Bind<EnhanceItemGoalSystem>(eager: true);
        services.Bind<OpenShopChestGoalSystem>(eager: true);
        services.Bind<DailyQuestsCupsGoalSystem>(eager: true);
        services.BindInterfaces<TakeDailyRewardGoalSystem>(eager: true);   // asked last: by then the day of the gift is counted
    }
}
