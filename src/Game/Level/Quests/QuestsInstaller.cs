/*
 * Binds KillEnemyGoalSystem eagerly in the level scene, since its constructor starts the counting.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Quests;

[InstalledIn(GameScenes.Level)]
internal sealed class QuestsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<KillEnemyGoalSystem>(eager: true);
}
