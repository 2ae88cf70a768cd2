/*
 * Declares the signals of a level scene: save results, progress through rooms and floors, pickups,
 * fights and the player's own actions. Every signal marked for the tutorials of a level is among
 * them, so a new one of that kind belongs here too.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Signals;

[InstalledIn(GameScenes.Level)]
internal sealed class SignalLevelInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        signals.DeclareInOrder<SaveLoadedSignal>();
        signals.DeclareInOrder<SaveFailedSignal>();
        signals.DeclareInOrder<EndLevelSignal>();
        signals.DeclareInOrder<EndSegmentSignal>();
        signals.DeclareInOrder<EnemyDieSignal>();
        signals.DeclareInOrder<EnterInRoomSignal>();
        signals.DeclareInOrder<TakeArtifactSignal>();
        signals.DeclareInOrder<TakeCurrencySignal>();
        signals.DeclareInOrder<TakeQuestItemSignal>();
        signals.DeclareInOrder<InteractQuestObjectSignal>();
        signals.DeclareInOrder<BattleRoomClearedSignal>();
        signals.DeclareInOrder<InstallGameSignal>();
        // Differs from EnterInRoomSignal, which carries the room and whether the hero enters or
        // leaves: this one carries only its trigger parameters.
        signals.DeclareInOrder<EnterInBattleRoomSignal>();
        signals.DeclareInOrder<CanTakeArtifactSignal>();
        signals.DeclareInOrder<UseMainSkillSignal>();
        signals.DeclareInOrder<UseSecondSkillSignal>();
        signals.DeclareInOrder<ArtifactBarClickTrigger>();
        signals.DeclareInOrder<HeroStatesUpdatedSignal>();
        signals.DeclareInOrder<EnemyInAttackRadiusTrigger>();
        signals.DeclareInOrder<ManualAttackSignal>();
    }
}
