/*
 * Binds the save handlers eagerly, since those that subscribe in their constructors, like
 * PlayerHealthSaveRestoreHandler, must be listening before the hero is made.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Saves.Run;

[InstalledIn(GameScenes.Level)]
internal sealed class LoadSaveLevelSceneInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<LevelSceneSaveConditionsManager>(eager: true);
        services.Bind<StatisticSaveConditionsManager>(eager: true);
        services.Bind<LevelClearedConditionsManager>(eager: true);
        services.Bind<PlayerHealthSaveRestoreHandler>(eager: true);
    }
}
