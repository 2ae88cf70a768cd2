/*
 * Registers the services that cast abilities and run their effects in the level scene, then pairs
 * trigger models with the handlers that listen for them. Abilities name only models, such as those
 * AbilityWords makes, and the pairing decides which handler carries them out. A new kind of
 * trigger model therefore needs a pairing before an ability can use it.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Abilities;

/// <summary>What casts abilities, whatever they do.</summary>
[InstalledIn(GameScenes.Level)]
internal sealed class CastingInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IAbilityCastService, AbilityCastService>();
        services.Bind<IAbilityCooldownService, AbilityCooldownService>();
        services.Bind<IAbilityUsePredicatesService, AbilityUsePredicatesService>(eager: true);
        services.Bind<IEffectDurationScheduler, EffectDurationScheduler>();
        services.Bind<IEffectFactory, EffectFactory>();
        services.Bind<IEntityEffectManagerFactory, EntityEffectManagerFactory>();
        services.Bind<IEffectLogicControllerFactory, EffectLogicControllerFactory>();
        services.Bind<ITriggerHandlerFactory, TriggerHandlerFactory>();
        services.Bind<IEffectAreaControllerFactory, EffectAreaControllerFactory>();
        // Use cases keep the state of a cast in themselves, as HeroShiftAbilityUseCase does, so
        // they are not shared.
        services.BindNewEach<CommonAbilityUseCase, CommonAbilityUseCase>();

        // AtOnce, After and Every in AbilityWords lead to the first, second and last of these.
        services.BindTriggerHandler<InstantTriggerHandler, InstantTriggerModel>();
        services.BindTriggerHandler<DurationTriggerHandler, TimerTriggerModel>();
        services.BindTriggerHandler<AnimationEventTriggerHandler, AnimationEventTriggerModel>();
        services.BindTriggerHandler<AnimatorStateChangesTriggerHandler, AnimationStateChangedTriggerModel>();
        services.BindTriggerHandler<EffectAreaCatchTargetTriggerHandler, EffectAreaCatchTargetTriggerModel>();
        services.BindTriggerHandler<ChanceTriggerHandler, ChanceTriggerModel>();
        services.BindTriggerHandler<EveryTimeExpiredTriggerHandler, EveryTimeExpiredTriggerModel>();
    }
}
