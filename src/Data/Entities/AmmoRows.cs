/*
 * Maps the id of a shot to the actions that put its values on the entity. Rows are put together
 * from the helpers of Shots, such as Flying, Landing and Bolt, and from single components.
 * Archetypes says which components an entity has, and these rows say what is in them.
 */
using Brevane.Tarnwick.Data.ECS;
using Brevane.Toolkit.Entities;
using static Brevane.Tarnwick.Data.Entities.Shots;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>The values of the heroes' shots, and of those that enemies have beside their own. All get their damage from who shoots.</summary>
internal static class AmmoRows
{
    /// <summary>
    /// The two extension rows go on top of a shot's own row. The ricochet sets AmmoDamageParameters
    /// where the player's rows add it, and takes AmmoBlankDestroyTag away, so it needs to come
    /// after them. The player's plain shot gets an AutoDispose of 5; the power shot gets none.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, SetupAction[]> All = new Dictionary<string, SetupAction[]>
    {
        ["enemy.golem.boss.sphere.ammo"] = [.. Flying(4, reach: .6f), new RadiusChangeCooldown(1.5f).ToAddComponentAction()],
        ["enemy.cultist.ammo.bullets"] = Landing(reach: 1.5f, seconds: .1f),
        ["enemy.knight.girl.ammo"] = Bolt(3.4f, reach: .4f, seconds: 2),
        ["enemy.knight.boss.single.ammo"] = Bolt(3.7f, reach: .4f),
        ["enemy.knight.cast.area.ammo"] = Circle,
        ["enemy.knight.cast.area.ammo.bullets"] = [.. Landing(reach: 1.5f, seconds: .5f), HurtsAs(DamageSource.Comets)],
        ["player.crossbowman.ammo"] =
        [
            new PlayerTargetTag().ToAddComponentAction(addOnlyIfExists: false), new MoveSpeedMultiplier(1, .2f, 2.5f).ToAddComponentAction(),
            new AutoDispose(5).ToAddComponentAction(), EndsAtWalls, new AmmoDamageParameters(true).ToAddComponentAction(),
        ],
        ["player.crossbowman.power.ammo"] =
        [
            new PlayerTargetTag().ToAddComponentAction(addOnlyIfExists: false), new MoveSpeedMultiplier(1).ToAddComponentAction(),
            EndsAtWalls, new AmmoDamageParameters(false).ToAddComponentAction(),
        ],
        ["ammo.ricochet.extension"] =
        [
            new AmmoRicochetParameters(.5f, 10, 3).ToAddComponentAction(), new AmmoDamageParameters(false).SetComponentAction(),
            ComponentDataExtensions.RemoveComponentAction<AmmoBlankDestroyTag>(),
        ],
        ["ammo.kickBack.extension"] = [new KickBackOnAttackParameters(.5f).ToAddComponentAction()],
    };
}
