/*
 * Gives short names to the targets, triggers, predicates and actions from which the ability
 * providers compose their models. The fields are shared instances, while the methods make a new
 * model with the usual settings filled in. Nothing runs here; handlers and action controllers read
 * the models later.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Abilities;

/// <summary>The words in which the abilities are written.</summary>
internal static class AbilityWords
{
    public static readonly ITargetModel Self = SelfTargetModel.Value, Current = new CurrentTargetsTargetModel();

    public static readonly ITriggerModel AtOnce = InstantTriggerModel.Value;

    /// <summary>The owner's death ends the effect at once; by itself this never keeps it going.</summary>
    public static readonly ITriggerModel OwnerDied = new TargetDiedTriggerModel(CanFinishedInstance: true);

    public static readonly IUsingPredicateModel Always = new InstancePredicateModel(), Rested = new ZeroCooldownPredicateModel(),
        NotStunned = new PlayerNotStunnedPredicateModel(), AbleToMove = new UnitIsAbleToMovePredicateModel();

    public static ITriggerModel After(float seconds) => new TimerTriggerModel(seconds);

    public static ITriggerModel Every(float seconds) => new EveryTimeExpiredTriggerModel(seconds, InvokeOnce: false);

    /// <summary>Each one that comes into the area.</summary>
    public static ITriggerModel Entering(IAreaBasedTargetModel area, float delay = 0) => new EffectAreaCatchTargetTriggerModel(area, delay);

    /// <summary>
    /// With onlyNow the handler compares the count once, when it starts to listen; otherwise it
    /// waits until the count is reached.
    /// </summary>
    public static ITriggerModel Count(string effect, int count, bool onlyNow = false) =>
        new RequiredEffectCountTriggerModel(effect, count, InvokeOnce: onlyNow);

    /// <summary>
    /// With revert the parent's end also stops the sub-effect, which one without end triggers
    /// needs; otherwise it runs until its own end.
    /// </summary>
    public static IEffectActionModel Begin(EffectModel effect, bool revert = false) =>
        new CreateSubEffectActionModel(effect, effect.TargetModel, revert);

    /// <summary>
    /// By default a share of the hero's stat: 1 is the full stat, .15 is 15 percent of it.
    /// </summary>
    public static IEffectActionModel Hit(float share, DamageType type, DamageValueType valueType = DamageValueType.AttackPercent) =>
        new DealDamageActionModel(share, type, valueType, Current);

    public static IEffectActionModel ChangeSpeed(float share) =>
        new ModifyStatEffectActionModel(SpeedBy(share), Current);

    /// <summary>
    /// The share is added to the speed multiplier: -.3 turns 1 into .7.
    /// </summary>
    public static ICharacteristicModifier SpeedBy(float share) =>
        new CharacteristicModifier(share, CharacteristicsType.MoveSpeed, CharacteristicModifierType.AddToBase);

    public static IEffectActionModel Show(
        string vfx, VfxUsingEvent usingEvent, VfxTarget target, VfxPoint point, ITargetModel on) =>
        new ShowVfxsActionModel([new(vfx, usingEvent, target, point)], on, RevertOnEnd: true);
}
