using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Attacks;

/// <summary>What a shot is made of. Its picture lies in the art under the path of its template.</summary>
/// <param name="Archetype">The id of its archetype.</param>
/// <param name="Glow">The light that it throws.</param>
/// <param name="IsVisible">A bite or a blow is a shot that nobody sees.</param>
/// <param name="Blow">For a circle on the ground: the row of what strikes there.</param>
internal sealed record AmmoKind(string Archetype, string? Glow = null, bool IsVisible = true, string? Blow = null)
{
    /// <summary>Of the templates and their pictures.</summary>
    public const string Folder = "Prefabs/Ammo/";

    private const string Fire = "fx/glow-fire", Frost = "fx/glow-frost", Magic = "fx/glow-magic", Poison = "fx/glow-heal";

    private static readonly Paint Air = new(Colour.Parse("#FFF6D866"));

    private static readonly Dictionary<string, Paint> Trails = new()
    {
        [Fire] = new(Colour.Parse("#FFA03ACC")),
        [Frost] = new(Colour.Parse("#8FDCFFBB")),
        [Magic] = new(Colour.Parse("#B06BFFBB")),
        [Poison] = new(Colour.Parse("#8BE05ABB")),
    };

    /// <summary>What it leaves behind in flight.</summary>
    public Paint Trail => Glow is null ? Air : Trails[Glow];

    /// <summary>What is to be seen where it strikes.</summary>
    public string Impact => Glow switch
    {
        Fire => "hit.fire",
        Frost => "hit.frost",
        Magic => "hit.magic",
        Poison => "hit.acid",
        _ => "hit.physical",
    };

    /// <summary>By the names of their templates.</summary>
    public static readonly IReadOnlyDictionary<string, AmmoKind> All = new Dictionary<string, AmmoKind>
    {
        ["Heroes/Crossbowman/ArrowAmmo"] = new("archetype.ammo.arrow"),
        ["Heroes/Crossbowman/PowerAmmo"] = new("archetype.ammo.arrow", Fire),
        ["Heroes/Selma/SelmaFireball"] = new("archetype.ammo.arrow", Fire),
        ["Heroes/Selma/SelmaFrostball"] = new("archetype.ammo.arrow", Frost),
        ["Heroes/Selma/SelmaPoisonball"] = new("archetype.ammo.arrow", Poison),
        ["ExplosiveArrowAmmo"] = new("archetype.ammo.arrow"),
        ["FieryArrowAmmo"] = new("archetype.ammo.arrow", Fire),
        ["FrostArrowAmmo"] = new("archetype.ammo.arrow", Frost),
        ["PoisonousArrowAmmo"] = new("archetype.ammo.arrow", Poison),
        ["InvisibleAmmo"] = new("archetype.ammo.invisible", IsVisible: false),
        ["BossSimpleAttack"] = new("archetype.ammo.invisible", IsVisible: false),
        ["FireAmmo"] = new("archetype.ammo.fire", Magic),
        ["GirlFireAmmo"] = new("archetype.ammo.girl.fire", Magic),
        ["HealerFireAmmo"] = new("archetype.ammo.cultist.healer", Poison),
        ["SkeletonAoeAmmo"] = new("archetype.ammo.skeleton.aoe", IsVisible: false),
        ["FireCastAmmo"] = new("archetype.ammo.fireCast", Blow: "enemy.cultist.ammo.bullets"),
        ["KnightCastAreaAmmo"] = new("archetype.ammo.knight.cast.area.ammo", Blow: "enemy.knight.cast.area.ammo.bullets"),
        ["CastBlow"] = new("archetype.ammo.fireCast.bullets", IsVisible: false),
        ["KnightBossSingleAmmo"] = new("archetype.knightBoss.single.ammo", Magic),
        ["GolemBossRockAmmo"] = new("archetype.golem.boss.ammo.rock"),
        ["GolemBossSphereAmmo"] = new("archetype.golemBoss.sphere.ammo", Frost),
        ["GolemRedSphereAmmo"] = new("archetype.golem.red.sphere.ammo", Fire),
    };
}
