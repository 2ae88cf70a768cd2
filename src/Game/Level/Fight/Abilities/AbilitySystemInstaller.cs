/*
 * Registers the factories and providers for abilities, and pairs predicate models with the
 * controllers that check them. It is installed in the hub as well as in the level, while
 * AbilitySystemDomainInstaller covers the level only. Whatever is bound here must therefore be
 * able to do without the bindings made there.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Abilities;

/// <summary>What knows abilities: the hub shows them, the level casts them.</summary>
[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class AbilitySystemInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IAbilityInteractorFactory, AbilityInteractorFactory>();
        services.Bind<IPredicateControllerFactory, PredicateControllerFactory>();
        services.Bind<IHeroAbilityProvidersManager, HeroAbilityProvidersManager>();
        services.Bind<HeroAbilityModelProvider>();

        // Pairs are matched by type, not by name: the cooldown controller belongs to
        // ZeroCooldownPredicateModel. A new predicate needs its own line in this list.
        services.BindPredicateController<CooldownCastPredicateController, ZeroCooldownPredicateModel>();
        services.BindPredicateController<InstancePredicateController, InstancePredicateModel>();
        services.BindPredicateController<PlayerNotStunnedPredicateController, PlayerNotStunnedPredicateModel>();
        services.BindPredicateController<PlayerMovedPredicateController, PlayerMovedPredicateModel>();
        services.BindPredicateController<SafeModePredicateController, SafeModePredicateModel>();
        services.BindPredicateController<NotFullHpPredicateController, NotFullHpPredicateModel>();
        services.BindPredicateController<UnitMovedByDistancePredicateController, UnitMovedByDistancePredicateModel>();
        services.BindPredicateController<UnitIsAbleToMovePredicateController, UnitIsAbleToMovePredicateModel>();
    }
}
