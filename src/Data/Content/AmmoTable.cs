/*
 * Builds the fixed list of shots, with one helper for arrows and one for balls that fill in what
 * each kind has in common. HeroTable and ArtifactTable look shots up by these ids, once
 * GameEntitiesProvider has put the list into a dictionary. An id must therefore be unique, and a
 * change to one must be made in those tables too.
 */
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Skills;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>The shots of the heroes.</summary>
internal static class AmmoTable
{
    public static IReadOnlyList<IAmmoModel> Make() =>
    [
        Arrow("arrow.physical", "Heroes/Crossbowman/ArrowAmmo", 0, speed: 12),
        Arrow("arrow.skill.power", "Heroes/Crossbowman/PowerAmmo", 4, speed: 24),
        Arrow("arrow.explosive", "ExplosiveArrowAmmo", .15f, speed: 12),
        Arrow("arrow.fiery", "FieryArrowAmmo", .15f, speed: 15, AbilityConstants.AbilityFireBreath),
        Arrow("arrow.frost", "FrostArrowAmmo", .25f, speed: 12, "skill.ammo.frostbite"),
        Arrow("arrow.poisonous", "PoisonousArrowAmmo", .15f, speed: 15, AbilityConstants.AbilityPoison),
        Ball("projectile.fireball", "Heroes/Selma/SelmaFireball", 0, type: DamageType.Fire),
        Ball("projectile.fireball.artifact.ammo", "Heroes/Selma/SelmaFireball", .15f, AbilityConstants.AbilityFireBreath),
        Ball("projectile.frostball", "Heroes/Selma/SelmaFrostball", .25f, "skill.ammo.frostbite"),
        Ball("projectile.poisonball", "Heroes/Selma/SelmaPoisonball", .25f, AbilityConstants.AbilityPoison),
    ];

    /// <summary>
    /// The damage type is Base even for fiery or frost arrows, which differ in prefab, modifier,
    /// speed and skill.
    /// </summary>
    private static AmmoModel Arrow(string id, string prefab, float modifier, float speed, string skill = "") =>
        new(id, prefab, modifier, DamageType.Base, speed, skill, Heard("ArrowHit"));

    /// <summary>
    /// The speed is fixed at 12. Without a type a ball deals Base damage.
    /// </summary>
    private static AmmoModel Ball(string id, string prefab, float modifier, string skill = "", DamageType type = DamageType.Base) =>
        new(id, prefab, modifier, type, 12, skill, Heard("SelmaFireballHit"));

    /// <summary>
    /// Makes a new dictionary for each shot, so a change to one shot's sounds leaves the others
    /// alone.
    /// </summary>
    private static Dictionary<AmmoFxEvent, string> Heard(string onHit) => new() { [AmmoFxEvent.OnHit] = onHit };
}
