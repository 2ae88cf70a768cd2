/*
 * Binds the services that choose, build and take down the floors of a run.
 */
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Runs;

[InstalledIn(GameScenes.Level)]
internal sealed class RunsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ISegmentProvider, SegmentProvider>();
        // Eager, because its constructor subscribes to EndSegmentSignal and a run won before it
        // existed would not be written down.
        services.Bind<ISegmentManager, SegmentManager>(eager: true);
        services.Bind<ILvlPowerContainer, LvlPowerContainer>();
        services.Bind<ILevelInstantiateSystem, LevelInstantiateSystem>();
        services.Bind<ILevelDestroyService, LevelDestroyService>();
        services.Bind<IStageEndRewardPopupPresenter, StageEndRewardPopupPresenter>();
        services.Bind<FloorDraft>();
        services.Bind<FloorOpening>();
        services.Bind<FloorCounts>();
        services.Bind<Visits>();
        services.Bind<HeroArrival>();
        // Takes in the room fillers of this assembly, so a new one like QuestObjectSpawnService
        // needs no line here.
        services.BindAll<IRoomFillService>(typeof(RunsInstaller).Assembly);
        services.Bind<PrivacyPolicyPresenter>(eager: true);
    }
}
