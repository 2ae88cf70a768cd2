/*
 * Lists the kinds of enemies as data, one EnemyKind for each id, built once when the class is
 * initialised. An entry picks an archetype, a clip, a setup and mostly a shot, with the helpers
 * imported above, and its initializer sets only what departs from the defaults of EnemyKind, such
 * as muzzles, skills or height. What several entries share is named once and stands above the
 * list, because static initializers run from top to bottom.
 */
using System.Numerics;
using Brevane.Tarnwick.Data.Models;
using static Brevane.Tarnwick.Data.Entities.AttackClip;
using static Brevane.Tarnwick.Data.Entities.EnemySetups;
using static Brevane.Tarnwick.Data.Entities.Shots;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>All enemies. README.md tells what else a new one needs.</summary>
public static class EnemyKinds
{
    /// <summary>
    /// The Height of each kind whose archetype starts with "imp"; the others keep the default of 0.
    /// </summary>
    private const float Hovering = .2f;

    /// <summary>
    /// Offsets for an enemy that looks to the right, so a positive x lies before it. GreatStaff has
    /// three points and Fists two, one on either side. Kinds that name none of these keep the
    /// default single point (0, .3). The arrays are handed over without a copy: writing to an
    /// element of Staff would move the shots of all kinds that use it.
    /// </summary>
    private static readonly Vector2[] Claws = [new(.3f, .3f)], Staff = [new(.4f, .3f)], GreatStaff = [new(.7f, .1f), new(.75f, .3f), new(.7f, .5f)],
        Fist = [new(.45f, .3f)], Fists = [new(-.8f, .3f), new(.8f, .3f)];

    /// <summary>
    /// Entries put both into Skills and not into AttackSkills, so they are cast once as the enemy
    /// appears, not with its attacks.
    /// </summary>
    private const string Teleport = "skill.teleport.random.position", DeathBlast = "skill.death.damage";

    /// <summary>
    /// One object, shared by both knight bosses. It has to stand above All: further down it would
    /// still be null when All is built, and the bosses would get no companion without any error.
    /// Its id is not itself an entry of All.
    /// </summary>
    private static EnemyChildModel Seer { get; } =
        new("enemy.knight.girl", "GirlFireAmmo", AttackMode.Single, [], new Dictionary<AmmoFxEvent, string> { [AmmoFxEvent.OnSpawn] = "FireBall" });

    /// <summary>
    /// The id names the rows: enemy.rat yields enemy.rat and enemy.rat.ammo, enemy.imp.black has no
    /// shot and yields just its own, and enemy.knight yields enemy.knight and
    /// enemy.knight.ammo.crit. So an id must not occur twice, while an archetype may:
    /// enemy.cultist.mage and enemy.cultist.high.mage are alike in all but the id. The dots count
    /// as well, since they part the words of the template name: enemy.slime.small.red gives
    /// SlimeSmallRed, but enemy.slimesmall gives Slimesmall.
    /// </summary>
    public static IReadOnlyList<EnemyKind> All { get; } =
    [
        new("enemy.rat", "rat", Attack, Warns(.5f), Bite(1)),
        new("enemy.alpha.rat", "alpha.rat", Attack, Warns(.5f), Bite(1.5f)),
        new("enemy.shaggy.rat", "shaggy.rat", Attack, Warns(.5f), Bite(1.5f)),
        new("enemy.shaggy.rat.warrior", "shaggy.rat.warrior", Attack, Warns(.5f), Bite(1.5f)),
        new("enemy.rat.tutorial", "rat", Attack, Warns(.5f), Bite(1)),
        new("enemy.shaggy.rat.tutorial", "shaggy.rat", Attack, Warns(.5f), Bite(1.5f)),
        new("enemy.shaggy.rat.warrior.tutorial", "shaggy.rat.warrior", Attack, Warns(.5f), Bite(1.5f)),

        new("enemy.skeleton", "skeleton", Attack, Swordsman, Sweep("skill.damage.skeleton.aoe")),
        new("enemy.skeleton.warrior", "skeleton", Attack, Swordsman, Sweep("skill.damage.skeleton.warrior.aoe")),
        new("enemy.skeleton.ancient.warrior", "skeleton", Attack, Swordsman, Sweep("skill.damage.skeleton.ancient.warrior.aoe")),
        new("enemy.skeleton.titan", "skeleton", Attack, Swordsman, Sweep("skill.damage.skeleton.titan.aoe")),
        new("enemy.skeleton.god.bones", "skeleton", Attack, Swordsman, Sweep("skill.damage.skeleton.god.bones.aoe")),
        new("enemy.skeleton.stormtrooper", "skeleton", Attack, Swordsman, Sweep("skill.damage.skeleton.stormtrooper.aoe")),
        new("enemy.skeleton.stormtrooper.miniboss", "skeleton.stormtrooper.miniboss", Assault, Charger(warning: .6f), Bite(1.5f)),

        new("enemy.slime", "slime", Attack, Warns(.5f, Passives(Toxic)), Bite(1)),
        new("enemy.slime.red", "slime.red", Attack, Warns(.5f, Passives(StrongToxic, AcidTrail)), Bite(1)) { Skills = [DeathBlast] },
        new("enemy.slime.boss.red", "slime.red", Attack, Warns(.5f, Passives(StrongToxic, AcidTrail)), Bite(1))
        {
            // The second skill is all that parts this boss from enemy.slime.red besides the id.
            // The two entries are written out separately, so a change to the setup or shot of one
            // has to be repeated in the other to keep them alike.
            Skills = [DeathBlast, "skill.slime.small.spawn"],
        },
        new("enemy.slimesmall", "slimesmall", Leap, Leaps(), Bite(.8f)),
        new("enemy.slime.big", "slimesmall", Leap, Leaps(), Bite(.8f)),
        new("enemy.slime.small.red", "slimesmall", Leap, Leaps(Passives(Toxic)), Bite(.8f)) { AttackSkills = ["skill.slime.small.red.trap"] },
        new("enemy.slime.big.red", "slimesmall", Leap, Leaps(Passives(Toxic)), Bite(.8f)),

        new("enemy.imp", "imp", Lunge, Warns(.5f, Flies, Dashes(6.5f, 1)), Bolt(5, .4f, "skill.mob.firebreath")) { Height = Hovering },
        new("enemy.imp.black", "imp", Lunge, Warns(.5f, Flies, Dashes(6.5f, 1))) { Height = Hovering },
        new("enemy.imp.black.boss", "imp", Lunge, Warns(.5f, Flies, Dashes(10, 2.5f))) { Height = Hovering },
        new("enemy.imp.up", "impUp", Attack, Warns(.5f, Flies), Bolt(6.5f, .4f)) { Height = Hovering, Muzzles = Claws },
        new("enemy.imp.sublime", "impUp", Attack, Warns(.5f, Flies), Bolt(6.5f, .4f)) { Height = Hovering, Muzzles = Claws },
        new("enemy.imp.up.miniboss", "impUp.miniboss", Attack, Sniper, Bolt(5, .4f, "skill.mob.firebreath")) { Height = Hovering, Muzzles = Claws },

        new("enemy.cultist", "cultist", Conjure, Rooted, Circle) { Skills = [Teleport], AttackSkills = ["skill.skeleton.spawn"] },
        new("enemy.cultist.healer", "cultist.healer", Bless, Rooted, Bolt(5, .4f, seconds: 1.5f))
        {
            Skills = [Teleport], AttackSkills = ["skill.cultist.heal.allies"], Muzzles = Staff,
        },
        new("enemy.cultist.assassin", "cultist.assassin", Assault, Charger(warning: .5f), Bite(1.5f, "skill.enemy.cultist.assassin.poisoning")),
        new("enemy.cultist.mage", "cultist.mage", Cast, Mage, Bolt(6.5f, .55f)) { Muzzles = Staff },
        new("enemy.cultist.high.mage", "cultist.mage", Cast, Mage, Bolt(6.5f, .55f)) { Muzzles = Staff },
        new("enemy.cultist.elder.mage", "cultist.mage", Cast, Mage, Bolt(6.5f, .55f)) { Muzzles = Staff },
        new("enemy.cultist.avatar", "cultist.mage", Cast, Mage, Bolt(6.5f, .55f)) { Muzzles = Staff },
        new("enemy.cultist.boss.avatar", "cultist.mage", Cast, Mage, Bolt(7.5f, .55f)) { Muzzles = GreatStaff },
        new("enemy.cultist.mage.miniboss", "cultist.mage.miniboss", Conjure, Rooted, Bolt(5, .4f, seconds: 1.5f)) { Skills = [Teleport], Muzzles = Staff },

        new("enemy.dog", "dog", Assault, Hound, Bite(1.5f, "skill.dog.bleeding")),
        new("enemy.dog.miniboss", "dog.miniboss", Assault, Hound, Bite(1.5f, "skill.dog.bleeding")),

        new("enemy.golem", "golem", Attack, Thrower(warning: 0), Stone) { IsSolid = true, Muzzles = Fist },
        new("enemy.golem.miniboss", "golem.miniboss", Attack, Thrower(warning: .5f), Stone) { Muzzles = Fist },
        new("enemy.golem.red", "golem.red", Whirl, Whirler(warning: 0), Sphere) { IsSolid = true },
        new("enemy.golem.red.miniboss", "golem.red.miniboss", Whirl, Whirler(warning: .5f), Sphere),
        new("enemy.golem.boss", "golem.boss", Attack, GolemBoss, Rock) { Muzzles = Fists },

        new("enemy.knight", "knight", Charge, Warns(.65f, Dashes(8, 1))) { CriticalShot = Bolt(4, .4f), IsSolid = true },
        new("enemy.knight.lord", "knight.lord", Lunge, Warns(.65f, Dashes(8, 2.5f))) { IsSolid = true },
        new("enemy.knight.boss", "knight.boss", Attack, KnightBoss, Bite(3)) { Companion = Seer },
        new("enemy.knight.king.boss", "knight.boss", Attack, KnightBoss, Bite(3)) { Companion = Seer },
    ];
}
