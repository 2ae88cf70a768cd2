/*
 * Declares on the signal bus, for the whole game, the signals for entering the game, starting runs
 * and floors, going to the hub, and asking for saves or locking them.
 */
namespace Brevane.Tarnwick.Signals;

/// <summary>The signals that every scene shares.</summary>
[InstalledIn(FeatureInstallers.Game)]
internal sealed class SignalCommonInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        signals.DeclareInOrder<StartLevelSignal>();
        signals.DeclareInOrder<EnterFirstRoomSignal>();
        signals.DeclareInOrder<ExitGateCollisionSignal>();
        signals.DeclareInOrder<UpdateSaveSignal>();
        signals.DeclareInOrder<UpdateSaveModeSignal>();
        signals.DeclareInOrder<MoveToHubSignal>();
        signals.DeclareInOrder<HubStartSignal>();
        signals.DeclareInOrder<StartGameSignal>();
        signals.DeclareInOrder<StartSegmentSignal>();
        // The hub tutorials' trigger signals for unlocks and for the hub's start are declared here
        // and not with the hub's own, so they exist outside that scene too.
        signals.DeclareInOrder<HeroUnlockSignal>();
        signals.DeclareInOrder<ModeUnLockSignal>();
        signals.DeclareInOrder<HubPopupClosedSignal>();
    }
}
