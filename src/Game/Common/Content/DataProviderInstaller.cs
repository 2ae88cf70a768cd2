/*
 * Says which data services are bound for which scenes. The built-in entities and the table cache
 * are bound for the game, the table reader and the common providers for both hub and level, and
 * each of these two scenes adds entities of its own.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Content;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class DataProviderInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<TableReader>();
        services.Bind<IBaseModelsProvider, BaseModelsProvider>();
        services.Bind<IDataModelFactory, DataModelFactory>();
        services.Bind<IGameParametersProvider, GameParametersProvider>();
        services.Bind<GlobalConfigurationProvider>();
        services.Bind<HeroEventSoundProvider>();
        services.Bind<ILanguagesProvider, LanguagesProvider>();
    }
}

[InstalledIn(FeatureInstallers.Game)]
internal sealed class BuiltInDataInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IGameEntitiesProvider, GameEntitiesProvider>();
        // Bound for the game and not for a scene because it is shared: TablesAhead hands it to a
        // reader of its own to read the tables early, before the scenes ask for them.
        services.Bind<TableCache>();
    }
}

[InstalledIn(GameScenes.Hub)]
internal sealed class HubDataInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        // Bound by its interfaces, so users ask for those and not for the class. The level does
        // the same with its own provider.
        services.BindInterfaces<HubEntitiesProvider>();
    }
}

[InstalledIn(GameScenes.Level)]
internal sealed class LevelDataInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.BindInterfaces<LevelGameEntitiesProvider>();
        services.Bind<ILevelGameSettingsProvider, LevelGameSettingsProvider>();
    }
}
