/*
 * Marks effects with the kind of trigger they wait for, and creates the trigger entities
 * themselves. Each trigger is an entity of its own that carries its owner's instance id.
 */
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models.Skills;

namespace Brevane.Tarnwick.Skills;

internal interface IEffectTriggerService
{
    void CreateInstantTrigger(Entity caster, Entity effectEntity);

    /// <summary>Tells the effects that wait for it that this unit has attacked.</summary>
    void CreateDamageTrigger(int triggerOwnerInstanceId);

    void SetupTriggerParameters(Entity effectEntity, IEffectTriggerModel triggerModel);
}

internal sealed class EffectTriggerService(EntityManager entities, IArchetypeProvider archetypes) : IEffectTriggerService
{
    /// <summary>
    /// An instant trigger names its one effect directly, whereas an attack trigger carries only the
    /// owner's id and so is not bound to a single effect.
    /// </summary>
    public void CreateInstantTrigger(Entity caster, Entity effectEntity) =>
        Create("archetype.effects.trigger.instant", caster.Read<InstanceId>()).Set(new InstantTriggerEffect(effectEntity));

    public void CreateDamageTrigger(int triggerOwnerInstanceId) => Create("archetype.effects.trigger.attack", triggerOwnerInstanceId);

    public void SetupTriggerParameters(Entity effectEntity, IEffectTriggerModel triggerModel)
    {
        // The model's type alone decides. A model of none of these three types leaves the effect
        // unchanged.
        if (triggerModel is EffectOverTimeTriggerModel overTime) effectEntity.Set(new EffectCooldown(overTime.Seconds));
        if (triggerModel is EffectDeathTriggerModel) effectEntity.Add<EffectDeathTriggerTag>();
        if (triggerModel is EffectAttackTriggerModel) effectEntity.Add<EffectAttackTriggerTag>();
    }

    private Entity Create(string archetype, int ownerId) =>
        entities.Create(archetypes.GetArchetype(archetype, [])).Set(new EffectTriggerCaster(ownerId));
}
