using Brevane.Tarnwick.Data.ECS;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>The values of each shot. A hero's gets its damage and speed from the hero.</summary>
internal static class AmmoRows
{
    public static readonly IReadOnlyDictionary<string, SetupAction[]> All = new Dictionary<string, SetupAction[]>
    {
        ["enemy.golem.boss.ammo"] = Shot("InvisibleAmmo", speed: 15, damage: 100, reach: 1.5f),
        ["enemy.golem.boss.sphere.ammo"] = Shot(
            "FireAmmo", speed: 4, damage: 50, reach: .6f, more: [new RadiusChangeCooldown(1.5f).ToAddComponentAction()]),
        ["enemy.golem.red.ammo"] = Shot("FireAmmo", speed: 2.5f, isSteady: true, damage: 50, reach: .6f, skill: "skill.damage.aoe"),
        ["enemy.golem.ammo"] = Shot("InvisibleAmmo", speed: 7.5f, seconds: 5, damage: 80, reach: 1, endsAtWalls: true),
        ["enemy.imp.up.miniboss.ammo"] = Shot(
            "FireAmmo", speed: 5, seconds: 5, damage: 10, type: DamageType.Fire, reach: .4f, endsAtWalls: true,
            skill: "skill.mob.firebreath"),
        ["enemy.cultist.miniboss.ammo"] = Shot("FireCastAmmo", seconds: 5, isCast: true),
        ["enemy.cultist.miniboss.ammo.bullets"] = Shot(null, seconds: .1f, damage: 20, reach: 1.5f),
        ["enemy.skeleton.stormtrooper.miniboss.ammo"] = Shot("FireAmmo", speed: 9, seconds: .1f, damage: 7, reach: 1.5f, endsAtWalls: true),
        ["enemy.cultist.mage.miniboss.ammo"] = Shot("FireAmmo", speed: 5, seconds: 1.5f, damage: 10, reach: .4f, endsAtWalls: true),
        ["enemy.golem.red.miniboss.ammo"] = Shot(
            "FireAmmo", speed: 2.5f, isSteady: true, damage: 50, reach: .6f, skill: "skill.damage.aoe"),
        ["enemy.golem.miniboss.ammo"] = Shot("InvisibleAmmo", speed: 7.5f, seconds: 5, damage: 80, reach: 1, endsAtWalls: true),
        ["enemy.dog.miniboss.ammo"] = Shot(
            "InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: 1.5f, endsAtWalls: true, skill: "skill.dog.bleeding"),
        ["enemy.imp.ammo"] = Shot(
            "FireAmmo", speed: 5, seconds: 5, damage: 10, type: DamageType.Fire, reach: .4f, endsAtWalls: true,
            skill: "skill.mob.firebreath"),
        ["enemy.imp.up.ammo"] = Shot("FireAmmo", speed: 6.5f, seconds: 5, damage: 10, reach: .4f, endsAtWalls: true),
        ["enemy.imp.sublime.ammo"] = Shot("FireAmmo", speed: 6.5f, seconds: 5, damage: 10, reach: .4f, endsAtWalls: true),
        ["enemy.skeleton.ammo"] = Shot("SkeletonAoeAmmo", seconds: 0, reach: 5, skill: "skill.damage.skeleton.aoe"),
        ["enemy.skeleton.warrior.ammo"] = Shot("SkeletonAoeAmmo", seconds: 0, reach: 5, skill: "skill.damage.skeleton.warrior.aoe"),
        ["enemy.skeleton.ancient.warrior.ammo"] = Shot(
            "SkeletonAoeAmmo", seconds: 0, reach: 5, skill: "skill.damage.skeleton.ancient.warrior.aoe"),
        ["enemy.skeleton.titan.ammo"] = Shot("SkeletonAoeAmmo", seconds: 0, reach: 5, skill: "skill.damage.skeleton.titan.aoe"),
        ["enemy.skeleton.god.bones.ammo"] = Shot("SkeletonAoeAmmo", seconds: 0, reach: 5, skill: "skill.damage.skeleton.god.bones.aoe"),
        ["enemy.skeleton.stormtrooper.ammo"] = Shot(
            "SkeletonAoeAmmo", seconds: 0, reach: 5, skill: "skill.damage.skeleton.stormtrooper.aoe"),
        ["enemy.dog.ammo"] = Shot(
            "InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: 1.5f, endsAtWalls: true, skill: "skill.dog.bleeding"),
        ["enemy.rat.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: 1, endsAtWalls: true),
        ["enemy.alpha.rat.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: 1.5f, endsAtWalls: true),
        ["enemy.shaggy.rat.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: 1.5f, endsAtWalls: true),
        ["enemy.shaggy.rat.warrior.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: 1.5f, endsAtWalls: true),
        ["enemy.rat.tutorial.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: 1, endsAtWalls: true),
        ["enemy.shaggy.rat.tutorial.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: 1.5f, endsAtWalls: true),
        ["enemy.shaggy.rat.warrior.tutorial.ammo"] = Shot(
            "InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: 1.5f, endsAtWalls: true),
        ["enemy.slime.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 10, reach: 1, endsAtWalls: true),
        ["enemy.slime.red.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 10, reach: 1, endsAtWalls: true),
        ["enemy.slime.boss.red.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 10, reach: 1, endsAtWalls: true),
        ["enemy.slimesmall.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: .8f, endsAtWalls: true),
        ["enemy.slime.big.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: .8f, endsAtWalls: true),
        ["enemy.slime.small.red.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: .8f, endsAtWalls: true),
        ["enemy.slime.big.red.ammo"] = Shot("InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: .8f, endsAtWalls: true),
        ["enemy.cultist.assassin.ammo"] = Shot(
            "InvisibleAmmo", speed: 9, seconds: .1f, damage: 7, reach: 1.5f, endsAtWalls: true,
            skill: "skill.enemy.cultist.assassin.poisoning"),
        ["enemy.cultist.mage.ammo"] = Shot("FireAmmo", speed: 6.5f, seconds: 5, damage: 10, reach: .55f, endsAtWalls: true),
        ["enemy.cultist.healer.ammo"] = Shot("FireAmmo", speed: 5, seconds: 1.5f, damage: 10, reach: .4f, endsAtWalls: true),
        ["enemy.cultist.ammo"] = Shot("FireCastAmmo", seconds: 5, isCast: true),
        ["enemy.cultist.ammo.bullets"] = Shot(null, seconds: .1f, damage: 20, reach: 1.5f),
        ["enemy.cultist.high.mage.ammo"] = Shot("FireAmmo", speed: 6.5f, seconds: 5, damage: 13, reach: .55f, endsAtWalls: true),
        ["enemy.cultist.elder.mage.ammo"] = Shot("FireAmmo", speed: 6.5f, seconds: 5, damage: 17, reach: .55f, endsAtWalls: true),
        ["enemy.cultist.avatar.ammo"] = Shot("FireAmmo", speed: 6.5f, seconds: 5, damage: 25, reach: .55f, endsAtWalls: true),
        ["enemy.cultist.boss.avatar.ammo"] = Shot("FireAmmo", speed: 7.5f, seconds: 5, damage: 25, reach: .55f, endsAtWalls: true),
        ["enemy.knight.boss.ammo"] = Shot("BossSimpleAttack", speed: 9, seconds: .1f, damage: 10, reach: 3, endsAtWalls: true),
        ["enemy.knight.boss.single.ammo"] = Shot("FireAmmo", speed: 3.7f, seconds: 5, damage: 10, reach: .4f, endsAtWalls: true),
        ["enemy.knight.girl.ammo"] = Shot("FireAmmo", speed: 3.4f, seconds: 2, damage: 10, reach: .4f, endsAtWalls: true),
        ["enemy.knight.ammo.crit"] = Shot("FireAmmo", speed: 4, seconds: 5, damage: 20, reach: .4f, endsAtWalls: true),
        ["enemy.knight.cast.area.ammo"] = Shot("FireCastAmmo", seconds: 5, isCast: true),
        ["enemy.knight.cast.area.ammo.bullets"] = Shot(null, seconds: .5f, damage: 20, source: DamageSource.Comets, reach: 1.5f),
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

    private static SetupAction EndsAtWalls => new DestroyOnImpact(DestroyOnWalls: true, DestroyOnProps: false).ToAddComponentAction();

    /// <param name="isSteady">No effect changes its speed.</param>
    /// <param name="isCast">Only calls others down, and is on nobody's side.</param>
    private static SetupAction[] Shot(
        string? template,
        float? speed = null,
        bool isSteady = false,
        float? seconds = null,
        float? damage = null,
        DamageType type = DamageType.Base,
        DamageSource source = DamageSource.Base,
        float? reach = null,
        bool endsAtWalls = false,
        string? skill = null,
        bool isCast = false,
        SetupAction[]? more = null)
    {
        var actions = new List<SetupAction> { new AmmoDamageParameters(true).ToAddComponentAction() };
        if (template is not null) actions.Add(new Ammo(template).ToAddComponentAction());
        if (!isCast) actions.Add(new EnemyTargetTag().ToAddComponentAction(addOnlyIfExists: false));
        if (speed is { } pace)
        {
            actions.Add(new MoveSpeed(pace).ToAddComponentAction());
            actions.Add((isSteady ? new MoveSpeedMultiplier(1) : new(1, .2f, 2.5f)).ToAddComponentAction());
        }
        if (seconds is { } delay) actions.Add(new AutoDispose(delay).ToAddComponentAction());
        if (damage is { } value) actions.Add(new Damage(value, type, source).ToAddBufferAction());
        if (reach is { } distance) actions.Add(new DamageDistance(distance).ToAddComponentAction());
        if (endsAtWalls) actions.Add(EndsAtWalls);
        if (skill is not null) actions.Add(new AmmoSkill(skill).ToAddComponentAction());
        return [.. actions, .. more ?? []];
    }
}
