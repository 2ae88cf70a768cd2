/*
 * Holds two lookups by id: setup actions for level items and abilities, and wearables for
 * artifacts. SetupActionsProvider joins the first with the rows of enemies and shots, and asks the
 * second separately, so an artifact id finds nothing among the setup actions. Ability rows go
 * through Has for buffer elements and Is for single components.
 */
using Brevane.Tarnwick.Data.ECS;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>The values of things that lie in a level, and what abilities change about who has them.</summary>
internal static class ItemRows
{
    /// <summary>
    /// An id must also be unique among the enemy and shot rows, because the provider's ToDictionary
    /// throws on a repeat when it joins them. Modifiers that carry an id repeat the row's key, so
    /// rename both together. Levels need not scale the same number: max health has an AbsoluteValue
    /// of 150 at level 1, but .35 in another parameter at level 2.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, SetupAction[]> All = new Dictionary<string, SetupAction[]>
    {
        ["level.item.heal"] =
        [
            new LevelItem(1, MoveToPlayerOnActivate: true, DestroyAfterActivation: true).ToAddComponentAction(),
            new MoveSpeed(1).ToAddComponentAction(), new MoveSpeedMultiplier(1).ToAddComponentAction(),
            new LevelItemSkill("skill.level.item.heal").ToAddComponentAction(),
        ],
        ["level.item.cultist.bomb"] =
        [
            new LevelItem(3, CoolDown: 2.7f).ToAddComponentAction(), new Damage(50, DamageType.Base).ToAddBufferAction(),
        ],
        ["level.item.fire.trap"] =
        [
            new LevelItem(1).ToAddComponentAction(), new LevelItemSkill("skill.slime.trap.burning").ToAddComponentAction(),
            new LevelItemLifeTime(10).ToAddComponentAction(),
        ],
        ["ability.max.health.increase.lvl1"] = Has(new HealthModifier("ability.max.health.increase.lvl1", AbsoluteValue: 150)),
        ["ability.max.health.increase.lvl2"] = Has(new HealthModifier("ability.max.health.increase.lvl2", .35f)),
        ["ability.damage.increase.lvl1"] = Has(new DamageModifier("ability.damage.increase.lvl1", .35f)),
        ["ability.damage.increase.lvl2"] = Has(new DamageModifier("ability.damage.increase.lvl2", .45f)),
        ["ability.movement.speed.increase.lvl1"] = Has(new MoveSpeedMultiplierModifier("ability.movement.speed.increase.lvl1", .05f)),
        ["ability.attack.speed.increase.lvl1"] = Has(new AttackSpeedMultiplierModifierPercentage(.25f)),
        ["ability.attack.speed.increase.lvl2"] = Has(new AttackSpeedMultiplierModifierPercentage(.35f)),
        ["ability.HealthModifier.reset"] = Is(new ResetHealthModifierTag()),
        ["ability.DamageModifier.reset"] = Is(new ResetDamageModifierTag()),
        ["ability.AttackSpeedModifier.reset"] = Is(new ResetAttackSpeedMultiplierTag()),
        ["ability.heal.lvl1"] = Has(new HealPercentage(.1f)),
        ["ability.heal.lvl2"] = Has(new HealPercentage(.2f)),
    };

    /// <summary>What artifacts change about the hero who wears them.</summary>
    public static readonly IReadOnlyDictionary<string, Wearable> Artifacts = new Dictionary<string, Wearable>
    {
        ["artifact.boots.armored"] = Wearable.Being(new TrapBreakerTag()),
        ["artifact.ring.life"] = Wearable.Being(new ExtraLifeTag()),
        ["artifact.amulet.eye"] = Wearable.Being(new LootChanceModifierComponent("loot.heal", 20)),
        ["artifact.body.fireMantle"] = Wearable.Having(new Resist(1, DamageType.Fire, DamageSource.Base)),
    };

    /// <summary>
    /// Passing false lets the component be added to an entity that has none of its kind yet, as
    /// with the reset tags.
    /// </summary>
    private static SetupAction[] Is<T>(T component) where T : struct, IComponent => [component.ToAddComponentAction(addOnlyIfExists: false)];

    /// <summary>
    /// The counterpart of Is for buffers, which can hold several elements of one type. Here too
    /// false is needed, so that an entity without such a buffer still gets the element.
    /// </summary>
    private static SetupAction[] Has<T>(T element) where T : struct, IBufferElement => [element.ToAddBufferAction(addOnlyIfExists: false)];
}
