using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Shots;

[InstalledIn(GameScenes.Level)]
internal sealed class AttacksInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IAttackService, AttackService>();
        services.Bind<UnitAmmoProviderBank>();
        services.Bind<IProjectileSpawnService, ProjectileSpawnService>();
    }
}
