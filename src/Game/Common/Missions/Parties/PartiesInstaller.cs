using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Enemies.Parties;

/// <summary>The hub needs the choice of enemies too, as it begins the next act.</summary>
[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class PartiesInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IEnemyPartySelectService, EnemyPartySelectService>();
        services.Bind<IEnemyPartySaveService, EnemyPartySaveService>();
    }
}
