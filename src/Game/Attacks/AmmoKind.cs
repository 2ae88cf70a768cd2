namespace Brevane.Tarnwick.Attacks;

/// <summary>What a shot is made of. Its picture lies in the art under the path of its template.</summary>
/// <param name="Archetype">The last words of its archetype.</param>
/// <param name="Glow">The light that it throws.</param>
/// <param name="IsVisible">A bite or a blow is a shot that nobody sees.</param>
/// <param name="Blow">For a circle on the ground: the row of what strikes there.</param>
internal sealed record AmmoKind(string Archetype, string? Glow = null, bool IsVisible = true, string? Blow = null)
{
    private const string Fire = "fx/glow-fire", Frost = "fx/glow-frost", Magic = "fx/glow-magic", Poison = "fx/glow-heal";

    /// <summary>By the names of their templates.</summary>
    public static readonly IReadOnlyDictionary<string, AmmoKind> All = new Dictionary<string, AmmoKind>
    {
        ["Heroes/Crossbowman/ArrowAmmo"] = new("ammo.arrow"),
        ["Heroes/Crossbowman/PowerAmmo"] = new("ammo.arrow", Fire),
        ["Heroes/Selma/SelmaFireball"] = new("ammo.arrow", Fire),
        ["Heroes/Selma/SelmaFrostball"] = new("ammo.arrow", Frost),
        ["Heroes/Selma/SelmaPoisonball"] = new("ammo.arrow", Poison),
        ["ExplosiveArrowAmmo"] = new("ammo.arrow"),
        ["FieryArrowAmmo"] = new("ammo.arrow", Fire),
        ["FrostArrowAmmo"] = new("ammo.arrow", Frost),
        ["PoisonousArrowAmmo"] = new("ammo.arrow", Poison),
        ["InvisibleAmmo"] = new("ammo.invisible", IsVisible: false),
        ["BossSimpleAttack"] = new("ammo.invisible", IsVisible: false),
        ["FireAmmo"] = new("ammo.fire", Magic),
        ["GirlFireAmmo"] = new("ammo.girl.fire", Magic),
        ["HealerFireAmmo"] = new("ammo.cultist.healer", Poison),
        ["SkeletonAoeAmmo"] = new("ammo.skeleton.aoe", IsVisible: false),
        ["FireCastAmmo"] = new("ammo.fireCast", Blow: "enemy.cultist.ammo.bullets"),
        ["KnightCastAreaAmmo"] = new("ammo.knight.cast.area.ammo", Blow: "enemy.knight.cast.area.ammo.bullets"),
        ["CastBlow"] = new("ammo.fireCast.bullets", IsVisible: false),
        ["KnightBossSingleAmmo"] = new("knightBoss.single.ammo", Magic),
        ["GolemBossRockAmmo"] = new("golem.boss.ammo.rock"),
        ["GolemBossSphereAmmo"] = new("golemBoss.sphere.ammo", Frost),
        ["GolemRedSphereAmmo"] = new("golem.red.sphere.ammo", Fire),
    };
}
