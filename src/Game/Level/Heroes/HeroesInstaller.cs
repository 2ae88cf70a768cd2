using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Heroes;

[InstalledIn(GameScenes.Level)]
internal sealed class HeroesInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        signals.DeclareInOrder<HeroInstantiatedSignal>();
        services.Bind<IHeroSpawner, HeroSpawner>();
        services.Bind<IPlayerEntityService, PlayerEntityService>();
        services.Bind<IHeroSafeModeProvider, HeroSafeModeProvider>();
        services.Bind<IPlayerMovementDataContainer, PlayerMovementDataContainer>();
        services.Bind<IHeroWeaponSwitcher, HeroWeaponSwitcher>(eager: true);
        services.Bind<SyncPlayerHealthSaveService>(eager: true);
        services.Bind<StopManualAttackOnRoomClearService>(eager: true);
        services.Bind<PlayerRecoveryCharacteristicsSystem>(eager: true);
        services.Bind<EnemyInAttackRadiusObserver>(eager: true);
        services.Bind<HeroStartMoveSystem>(eager: true);
        services.BindInterfacesAndSelf<MoveJoystick>();
        services.BindInterfacesAndSelf<AttackJoystick>();
        services.BindInterfacesAndSelf<ManualAttackButton>();
        services.BindInterfacesAndSelf<ShiftAbilityButton>();
    }
}
