/*
 * Registers what abilities need in the level scene: the services behind casting, a signal, and the
 * pairs that tie a model type to the class that carries it out. A model holds the settings of an
 * action or trigger, and its controller or handler does the work. The predicates that decide
 * whether an ability may be cast are paired in AbilitySystemInstaller, which also covers the
 * level.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Abilities;

/// <summary>What this game's abilities can do, and what they depend on.</summary>
[InstalledIn(GameScenes.Level)]
internal sealed class AbilitySystemDomainInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        signals.Declare<ChangeEntityEffectStackSignal>();
        services.Bind<IBattleTeamResolver, BattleTeamResolver>();
        services.Bind<EffectsStackProvider>();
        services.Bind<AbilityModelProvider>();
        // Bound as a class of its own, without an interface, so users ask for it by this type. Its
        // constructor takes the AbilityModelProvider bound above.
        services.Bind<AbilityCastAdapter>();
        // The id is a plain string that the compiler does not check, so whoever refers to this use
        // case must spell it the same way.
        services.BindNewEach<IAbilityUseCase, HeroShiftAbilityUseCase>(id: "ability.jump");
        BindActions(services);

        services.BindTriggerHandler<RequiredEffectCountTriggerHandler, RequiredEffectCountTriggerModel>();
        services.BindTriggerHandler<TargetDiedTriggerHandler, TargetDiedTriggerModel>();
    }

    /// <summary>
    /// The controller comes first, then the model, which must be the type that the controller's
    /// base class is closed over. Names are no sure guide: BlockInputDirectionActionController goes
    /// with BlockInputActionModel. A new kind of action needs its own pair here.
    /// </summary>
    private static void BindActions(Container services)
    {
        services.BindEffectActionController<ChangeInvulnerabilityActionController, ChangeInvulnerabilityEffectActionModel>();
        services.BindEffectActionController<ApplyStatModifierActionController, ModifyStatEffectActionModel>();
        services.BindEffectActionController<ApplyStatModifierByCurveActionController, ModifyStatByCurveActionModel>();
        services.BindEffectActionController<BlockInputDirectionActionController, BlockInputActionModel>();
        services.BindEffectActionController<FreezePositionActionController, FreezePositionActionModel>();
        services.BindEffectActionController<PlaySoundEffectActionController, PlaySoundEffectActionModel>();
        services.BindEffectActionController<CameraShakeEffectActionController, CameraShakeEffectActionModel>();
        services.BindEffectActionController<ShowVfxsActionController, ShowVfxsActionModel>();
        services.BindEffectActionController<ChangeAnimatorStateActionController, ChangeAnimatorStateActionModel>();
        services.BindEffectActionController<InvokeAnimatorTriggerActionController, InvokeAnimatorTriggerActionModel>();
        // This controller remembers the animators it changed between Do and Undo, so its instances
        // carry state, and one shared between effects would mix up their lists.
        services.BindEffectActionController<ChangeAnimationClipDurationActionController, ChangeAnimationClipDurationActionModel>();
        services.BindEffectActionController<DealDamageActionController, DealDamageActionModel>();
        services.BindEffectActionController<CreateSubEffectActionController, CreateSubEffectActionModel>();
        services.BindEffectActionController<IncrementEffectCountActionController, IncrementEffectCountActionModel>();
        services.BindEffectActionController<CreateProjectileActionController, CreateProjectileActionModel>();
    }
}
