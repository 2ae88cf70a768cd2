using Brevane.Engine.Composition;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Installers;

namespace Brevane.Tarnwick.Abilities;

/// <summary>What this game's abilities can do, and what they depend on.</summary>
[InstalledIn("HubScene", "LevelScene")]
public sealed class AbilitySystemDomainInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        signals.Declare<ChangeEntityEffectStackSignal>();
        services.Bind<IBattleTeamResolver, BattleTeamResolver>();
        services.Bind<EffectsStackProvider>();

        services.BindPredicateController<PlayerNotStunnedPredicateController, PlayerNotStunnedPredicateModel>();
        services.BindPredicateController<PlayerMovedPredicateController, PlayerMovedPredicateModel>();
        services.BindPredicateController<SafeModePredicateController, SafeModePredicateModel>();
        services.BindPredicateController<NotFullHpPredicateController, NotFullHpPredicateModel>();
        services.BindPredicateController<UnitMovedByDistancePredicateController, UnitMovedByDistancePredicateModel>();
        services.BindPredicateController<UnitIsAbleToMovePredicateController, UnitIsAbleToMovePredicateModel>();
    }
}
