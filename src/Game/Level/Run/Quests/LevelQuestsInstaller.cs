/*
 * Binds the goal systems eagerly, because those such as PassSegmentGoalSystem and
 * OpenSegmentRoomsGoalSystem count through a subscription made in their field initialisers and
 * would miss signals until somebody asked for them.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Quests;

[InstalledIn(GameScenes.Level)]
internal sealed class LevelQuestsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<PassSegmentGoalSystem>(eager: true);
        services.Bind<FindArtifactGoalSystem>(eager: true);
        services.Bind<KillEnemyGoalSystem>(eager: true);
        services.Bind<OpenSegmentRoomsGoalSystem>(eager: true);
        services.Bind<FindQuestItemsGoalSystem>(eager: true);
        services.Bind<InteractObjectsGoalSystem>(eager: true);
    }
}
