using Brevane.Tarnwick.Enemies.Minds;
using Brevane.Tarnwick.Enemies.Parties;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Enemies;

[InstalledIn(GameScenes.Level)]
internal sealed class EnemiesInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IEnemySpawnService, EnemySpawnService>();
        services.Bind<IEnemyBehaviorModelsProvider, EnemyBehaviorModelsProvider>();
        services.Bind<IEnemyHealthScaleProvider, EnemyHealthScaleProvider>();
        services.Bind<EnemyStateService>();
        services.Bind<EnemyStateSwitcher>(eager: true);
        services.Bind<AggroMarks>();
        services.Bind<IInteractiveCharactersSpawnService, InteractiveCharactersSpawnService>();
        services.Bind<IEnemiesPoolHelper, EnemiesPoolHelper>();
        services.Bind<EnemyPowerSelectService>();
        services.Bind<IPartyRoomService, PartyRoomService>();
        services.Bind<EnemiesPoolRecorder>(eager: true);
    }
}
