/*
 * Turns the data models of some content into setup actions to be run on an entity later. The
 * public Convert passes each model through ConvertOrReport, which asks the private switch for an
 * action and reports a model without one. ConvertAmmo takes no part in this and builds its fixed
 * list straight from the shot's model. The only thing held between calls is the exception handler.
 */
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Skills;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Data.Entities;

public interface ISetupActionsConverter
{
    /// <summary>The changes that give an entity what its content says. A model that nobody knows is reported and left out.</summary>
    IReadOnlyList<SetupAction> Convert(IEnumerable<IComponentDataModel> components);

    /// <summary>The changes that make an entity a shot of this kind.</summary>
    IReadOnlyList<SetupAction> ConvertAmmo(IAmmoModel ammo, bool isPower);
}

public sealed class SetupActionsConverter(IExceptionHandler exceptionHandler) : ISetupActionsConverter
{
    /// <summary>
    /// Keeps the order of the models, and OfType drops the nulls left by unknown ones: of three
    /// models with an unknown second, the first and third come back and one report is made. The
    /// list is filled at once, so all reports are made before it is returned.
    /// </summary>
    public IReadOnlyList<SetupAction> Convert(IEnumerable<IComponentDataModel> components) =>
        [.. components.Select(ConvertOrReport).OfType<SetupAction>()];

    /// <summary>
    /// These actions leave addOnlyIfExists at its default, so the shot entity is expected to have a
    /// place for each component already. The power flag only goes into Ammo and changes neither
    /// speed nor skill.
    /// </summary>
    public IReadOnlyList<SetupAction> ConvertAmmo(IAmmoModel ammo, bool isPower) =>
    [
        new Ammo(isPower).ToAddComponentAction(),
        new MoveSpeed(ammo.Speed).ToAddComponentAction(),
        new AmmoSkill(ammo.Skill).ToAddComponentAction(),
    ];

    private SetupAction? ConvertOrReport(IComponentDataModel component)
    {
        var action = Convert(component);
        // The exception is handed over, not thrown, so the remaining models are still converted if
        // the handler returns. The message names the model's class at run time.
        if (action is null) exceptionHandler.Handle(new NotImplementedException($"Cant find converter for {component.GetType().Name}"));
        return action;
    }

    /// <summary>
    /// Cases are tried from top to bottom, and IDamageModel is an interface, so a class that
    /// implements it and has a case above would take that one. An action type other than Action or
    /// Impose falls through to null and is reported, although its model is known. The move speed
    /// modifier writes its own action because it must set a value and add a tag together. A path
    /// with category Hit and name Spark becomes Hit/Spark.
    /// </summary>
    private static SetupAction? Convert(IComponentDataModel component) => component switch
    {
        // Only for entities that have a place for it
        HealthModel model => new Health(model.MaxValue).ToAddComponentAction(),
        DamageMaxHealthModel model => new DamageMaxHealth(model.PercentageValue).ToAddComponentAction(),
        AttackCooldownModel model => new AttackCooldown(model.Value).ToAddComponentAction(),
        AttackDistanceModel model => new AttackDistance(model.Value).ToAddComponentAction(),
        AttackAnimationsModel model => model.Animations.Select(one => new AttackAnimationElement(one.Animation, one.Chance)).ToAddBufferAction(),
        AttackSpeedMultiplierModel model => new AttackSpeedMultiplier(model.BaseValue).ToAddComponentAction(),
        CharacterAttackDirectionModel model => new CharacterAttackDirection(model.Direction).ToAddComponentAction(),
        NearestTargetChangeDelayModel model => new NearestTargetChangeDelay(model.Delay).ToAddComponentAction(),
        MoveSpeedModel model => new MoveSpeed(model.Value).ToAddComponentAction(),
        MoveSpeedMultiplierModel model => new MoveSpeedMultiplier(model.BaseValue, model.MinBoost, model.MaxBoost).ToAddComponentAction(),
        SlowdownOnAttackModel model => new SlowdownOnAttack(model.BoostPercentage).ToAddComponentAction(),
        SkillsModel model => model.Skills.Select(id => new SkillElement(id)).ToAddBufferAction(),
        AoeEffectCircleAreaModel model => new AoeEffectCircleArea(model.Radius).ToAddComponentAction(),
        AoeEffectRectangleAreaModel model => new AoeEffectRectangleArea(model.Width, model.Height).ToAddComponentAction(),

        // For all
        ResistModel model => Always(new Resist(model.Percentage, model.DamageType, DamageSource.Base)),
        IDamageModel model => Always(new Damage(model.Value, model.DamageType, model.DamageSource)),
        HealPercentageModel model => Always(new HealPercentage(model.Value)),
        HealAlliesEffectModel => new HealAlliesEffectTag().ToAddComponentAction(false),
        MobSpawnParametersModel model => new MobSpawnParameters(model.MobId, model.MaxSpawnedAmount).ToAddComponentAction(false),
        InteractiveItemSpawnParametersModel model =>
            new InteractiveObjectSpawnParameters(model.ItemId, model.MaxSpawnedAmount, model.SpawnOnTarget).ToAddComponentAction(false),
        LootChanceModifierModel model => new LootChanceModifierComponent(model.LootId, model.ChanceModifier).ToAddComponentAction(false),
        DeepTrapEffectParameters model => new DeepTrapEffect(model.SkillId, model.StunDuration).ToAddComponentAction(false),
        EffectMoveSpeedModifierModel model => entity =>
            entity.Set(new EffectSpeedModifier(model.SpeedModifier)).Add<EffectSpeedModifierAppliedTag>(),
        VfxEffectActionModel model =>
            model.VfxPaths.Select(path => new VfxEffectAction($"{path.Category}/{path.Name}")).ToArray().ToAddBufferAction(false),
        VfxEffectActionTypeModel { ActionType: ActionType.Action } => new OnActionVfxTag().ToAddComponentAction(false),
        VfxEffectActionTypeModel { ActionType: ActionType.Impose } => new OnImposeVfxTag().ToAddComponentAction(false),
        VfxEffectTargetModel model => new EffectVfxTarget(model.IsCasterTarget).ToAddComponentAction(false),
        _ => null,
    };

    /// <summary>
    /// Serves buffer elements only; the single components of the second group pass false
    /// themselves.
    /// </summary>
    private static SetupAction Always<T>(T element) where T : struct, IBufferElement => element.ToAddBufferAction(addOnlyIfExists: false);
}
