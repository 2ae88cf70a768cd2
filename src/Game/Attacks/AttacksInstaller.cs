using Brevane.Engine.Composition;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Installers;

namespace Brevane.Tarnwick.Attacks;

[InstalledIn("LevelScene")]
internal sealed class AttacksInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IAttackService, AttackService>();
        services.Bind<UnitAmmoProviderBank>();
        services.Bind<IProjectileSpawnService, ProjectileSpawnService>();
    }
}
