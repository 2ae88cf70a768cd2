using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Analytics;

[InstalledIn(FeatureInstallers.Game)]
internal sealed class AnalyticsEnginesInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IAnalyticsEngineProvider, PrimaryAnalyticsEngineProvider>();   // before all others
        services.BindAll<IAnalyticsEngineProvider>(typeof(AnalyticsEnginesInstaller).Assembly);
        services.Bind<AnalyticsEngines>(eager: true);
    }
}

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class AnalyticsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<AnalyticsLogger>();
        services.Bind<ITutorialAnalyticsLogger, TutorialAnalyticsLogger>();
        services.BindInterfaces<AnalyticsFirstUseInitializer>();
        services.Bind<PlayerProperties>(eager: true);
    }
}

/// <summary>At the title there is no save yet. What is counted there is forgotten.</summary>
[InstalledIn(GameScenes.Start)]
internal sealed class TitleAnalyticsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<AnalyticsLogger>();
        services.Bind<IActionsCounterProvider, ActionsCounterProvider>();
        services.Bind<ActionsCounterSave>();
    }
}
